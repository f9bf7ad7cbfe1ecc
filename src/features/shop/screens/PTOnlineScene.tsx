/*
 * Presents the chain's personal training: a picture with a title, texts with points, and two
 * buttons. One button opens the chain's web page within the app, the other a mail to support with
 * its subject and text filled in. The member's language decides which site is opened and which
 * section follows the first.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { getAppsupportEmail, getUserLanguage } from '@/config/locale';
import { settings } from '@/config/settings';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { openLink } from '@/platform/links';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { DetailPage } from '@/ui/layout/DetailPage';
import { Section } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

const TITLE = 'PT online';

/**
 * The order here is the order on the page. The keys stay literal types through `as const`, where a
 * plain array would widen them to string.
 */
const promoPoints = [
  'pt_online.promo_point_1',
  'pt_online.promo_point_2',
  'pt_online.promo_point_3',
  'pt_online.promo_point_4',
  'pt_online.promo_point_5',
  'pt_online.promo_point_6',
] as const;

function openChainPage(): void {
  const { se, no, de } = settings.chainSiteUrl;
  // The Norwegian site is filed under the language code nb and the German one under de. Any other
  // language falls back to the Swedish site, so 'en' opens the `se` address with /ptonline after
  // it.
  const site = { nb: no, de }[getUserLanguage() as string] ?? se;
  const title = strings('pt_online.header');
  ReactNavigationActions.genericWebViewScene({ title, url: `${site}/ptonline`, hideBack: false });
}

function writeToChain(): void {
  const text = strings('pt_online.email_content', { appname: config.appName });
  // Both parts are encoded, since a space, an & or a line break in a translation would otherwise
  // break up the mailto address: "A & B" becomes A%20%26%20B. The index that map passes along is
  // ignored by encodeURIComponent.
  const [subject, body] = [strings('pt_online.email_subject'), text].map(encodeURIComponent);
  // The address is the one for 'en', whatever the member's language.
  openLink(`mailto:${getAppsupportEmail('en')}?subject=${subject}&body=${body}`);
}

/** What the chain says of its personal training through the app. */
export function PTOnlineScene() {
  // German swaps the two subscription points for a sign-up heading with nothing under it.
  const isGerman = getUserLanguage() === 'de';
  return (
    <DetailPage
      title={TITLE}
      picture="ptOnline_background"
      header={
        <View style={styles.title}>
          <Text role="heading" variant="h1" onPicture>
            {TITLE}
          </Text>
        </View>
      }
    >
      <Section title={strings('pt_online.header')}>
        <Text style={styles.prose}>{strings('pt_online.promo_1')}</Text>
        <Text style={styles.prose}>{strings('pt_online.promo_2')}</Text>
        <Points texts={promoPoints.map((key) => strings(key))} />
      </Section>
      {isGerman ? (
        <Section title={strings('pt_online.sign_up_header')}>{null}</Section>
      ) : (
        <Section title={strings('pt_online.subscription_header')}>
          <Points texts={[strings('pt_online.subscription_1'), strings('pt_online.subscription_2')]} />
        </Section>
      )}
      <View style={styles.buttons}>
        <GradientButton
          size="large"
          colorPreset="secondary"
          text={strings('shop.read_more_here')}
          onPress={openChainPage}
        />
        <GradientButton
          size="large"
          colorPreset="primary"
          text={strings('pt_online.button_text')}
          onPress={writeToChain}
        />
      </View>
    </DetailPage>
  );
}

/**
 * Each text is its own key, so the texts of one list must differ. The text takes the room that the
 * dot leaves, so a long one wraps beside the dot and not under it.
 */
const Points = ({ texts }: { texts: string[] }) => (
  <View style={styles.points}>
    {texts.map((text) => (
      <View key={text} style={styles.point}>
        <Text variant="header">·</Text>
        <Text style={[styles.prose, styles.text]}>{text}</Text>
      </View>
    ))}
  </View>
);

/**
 * The title takes no touches, so they pass through to what lies behind it.
 */
const styles = StyleSheet.create({
  title: { padding: 16, pointerEvents: 'none' },
  prose: { lineHeight: 22 },
  points: { gap: 4 },
  point: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  buttons: { gap: 12, marginTop: 16, marginHorizontal: 16 },
});
