/*
 * Lays out a menu page: a fixed bar, then a scrolling part with an optional hero, the caller's
 * sections and a footer. The footer holds the legal links, which open in the app's web view, and
 * on request the version text from the store. CloseBar is made to be passed in as the bar, and
 * picks its form by whether the menu is the start of a tab. The page keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { NavBar } from '@/ui/bars/NavBar';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { PoweredBy } from '@/ui/images/PoweredBy';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Screen } from '@/ui/layout/Screen';
import { Text } from '@/ui/text/Text';

export function Version() {
  const version = useAppSelector((state) => state.codepush.versionString);
  return (
    <Text size={12} color={brand.colors.light_text} align="center">
      {version}
    </Text>
  );
}

/** The bar of a menu that has come up over the tabs. A menu that is a tab itself has nothing to close. */
export function CloseBar({ title, onClose }: { title: string; onClose: () => void }) {
  const isTabStart = useIsTabStart();
  if (isTabStart) return <NavBar items={[{ alignment: 'left', text: title }]} />;
  return (
    <View style={styles.bar}>
      <IconButton label={strings('kit.close')} icon="close" style={styles.close} onPress={onClose} />
      <Text role="heading" variant="header" align="center" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

interface Props {
  /** Stays above what scrolls. */
  bar?: ReactNode;
  /** Scrolls with the sections, but reaches the edges. It begins with a dark ground. */
  hero?: ReactNode;
  termsUrl?: string;
  privacyUrl?: string;
  /**
   * Goes to the web views of the legal links only. It changes nothing in how this page itself is
   * drawn.
   */
  isModal?: boolean;
  showVersion?: boolean;
  children: ReactNode;
}

/** A page of sections, which ends with the legal links and the maker's footer. */
export function MenuPage(props: Props) {
  // The configured addresses stand in only for undefined, so an empty text from the caller would
  // be kept as it is.
  const { termsUrl = config.policyUrl, privacyUrl = config.privacyUrl, isModal } = props;
  // A plain function that returns an element, not a component. Defined in here, a component would
  // be a new type on each render and its button would be mounted anew.
  const link = (title: string, url: string) => (
    <TextButton
      text={title}
      color={brand.colors.linkText}
      showArrow={false}
      style={styles.link}
      textStyle={brand.fonts.subTitle}
      onPress={() => ReactNavigationActions.genericWebViewScene({ title, url, hideBack: false, isModal })}
    />
  );

  return (
    // Its foot scrolls clear of the system's bar.
    <Screen
      background={brand.colors.page_background}
      edges={['top']}
      topColor={props.hero ? brand.colors.dark_background : undefined}
    >
      {props.hero ? <FocusAwareStatusBar barStyle="light-content" /> : null}
      {props.bar}
      <KeyboardAwareScrollViewWrapper alwaysBounceVertical={false}>
        {props.hero}
        <View style={styles.sections}>
          {props.children}
          <View style={styles.footer}>
            <View style={styles.links}>
              {link(strings('home.settings.user_terms'), termsUrl)}
              {link(strings('home.settings.privacy'), privacyUrl)}
            </View>
            {props.showVersion ? <Version /> : null}
            <PoweredBy />
          </View>
        </View>
      </KeyboardAwareScrollViewWrapper>
    </Screen>
  );
}

/**
 * The close button is placed absolutely and takes no room in the row. The equal padding of 50 on
 * both sides keeps a long title from running under it, and keeps the title centred on the whole
 * width.
 */
const styles = StyleSheet.create({
  bar: { height: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 50 },
  close: { position: 'absolute', left: 6 },
  title: { flex: 1 },
  sections: { gap: 18, padding: 16, paddingTop: 4, paddingBottom: 16 },
  footer: { gap: 10 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { minHeight: 44, paddingHorizontal: 12 },
});
