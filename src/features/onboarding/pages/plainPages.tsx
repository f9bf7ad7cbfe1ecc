/*
 * Holds the onboarding pages that have no form: welcome, push permission, connections and the
 * closing page. They fill in the common `Page` and leave the order of the flow to whoever passes
 * `handleNext`, which their buttons end up calling.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { ConnectionsList } from '@/features/me/parts';
import { strings } from '@/i18n/strings';
import { mix, withOpacity } from '@/lib/color';
import { useSubmit } from '@/lib/useSubmit';
import { requestPushPermission } from '@/platform/pushPermission';
import { Picture } from '@/ui/Picture';
import { welcomeParagraphs } from '../welcomeParagraphs';
import { Page, type PageProps } from './Page';
import { Emblem, NextButton, onLightGround, SkipButton } from './pageParts';

/**
 * The logotype is given the text colour on a light ground only; on a coloured one no colour is
 * passed.
 */
export function UserOnboardingStart({ handleNext }: PageProps) {
  return (
    <Page
      picture={
        <Picture
          name="logotype"
          label={config.appName}
          width="70%"
          height={130}
          color={onLightGround ? brand.colors.onboarding.text : undefined}
        />
      }
      heading={strings('onboarding.welcome')}
      paragraphs={welcomeParagraphs()}
      buttons={<NextButton onPress={handleNext} />}
    />
  );
}

export function UserOnboardingPush({ handleNext }: PageProps) {
  const allow = () => {
    // Not awaited, so the flow moves on at once, whatever the member answers and however long that
    // takes.
    void requestPushPermission();
    handleNext();
  };
  return (
    <Page
      picture={<Emblem icon="bell" />}
      heading={strings('onboarding.push_title')}
      paragraphs={[strings('onboarding.push_description')]}
      buttons={
        <>
          <NextButton text={strings('onboarding.allow')} onPress={allow} />
          <SkipButton onPress={handleNext} />
        </>
      }
    />
  );
}

const { start, end } = brand.colors.onboarding;

/** Of the flow's ground, above the button. */
const ground = mix(start, end, 0.8);

/**
 * The fade lies just above the button, over the end of the scrolling list. With a height of 20 and
 * a stop at 0.6, it goes from clear to the full ground colour over the first 12 and stays solid
 * for the last 8. Both ends use the same colour, so only the opacity changes, and touches pass
 * through it to the list.
 */
export function UserOnboardingConnection({ handleNext }: PageProps) {
  return (
    <Page
      heading={strings('home.connections.title')}
      buttons={
        <>
          <LinearGradient colors={[withOpacity(ground, 0), ground]} locations={[0, 0.6]} style={styles.fade} />
          <NextButton onPress={handleNext} />
        </>
      }
    >
      <ConnectionsList />
    </Page>
  );
}

export function UserOnboardingDone({ handleNext }: PageProps) {
  // Wrapped so that the button can show `busy` while the last step runs.
  const finish = useSubmit(handleNext);
  return (
    <Page
      picture={<Emblem icon="checkmark" />}
      heading={strings('onboarding.done_title')}
      paragraphs={[strings('onboarding.done_description')]}
      buttons={<NextButton text={strings('onboarding.complete')} loading={finish.busy} onPress={finish.run} />}
    />
  );
}

const styles = StyleSheet.create({
  // As high as the room below the last card, which it leaves clear. It ends early, before a row shows through.
  fade: { position: 'absolute', top: -20, left: 0, right: 0, height: 20, pointerEvents: 'none' },
});
