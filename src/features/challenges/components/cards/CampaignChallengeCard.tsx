/*
 * Draws the campaign challenge as a picture banner that opens the campaign's page when pressed. A
 * cross over its corner appears only when the caller asks for it and the member takes no part.
 * Texts and picture come from the record passed in, while hiding goes through the store, so the
 * card keeps no state of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CampaignChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { HIDE_CAMPAIGN_CHALLENGE } from '@/store/challenges/reducer';
import { useAppDispatch } from '@/store/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { PictureBanner } from './PictureBanner';

interface Props {
  challenge: CampaignChallengeRecord;
  /** Lets those who take no part send it away. */
  showHideButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The way to the campaign. */
export function CampaignChallengeCard({ challenge, showHideButton, style }: Props) {
  const dispatch = useAppDispatch();
  const animate = useLayoutAnimation();
  const { image, title, tagline, participant_info } = challenge;

  // The animation is asked for before the dispatch, so that it is already set up when the store's
  // change reaches the layout.
  function hide() {
    animate();
    dispatch(HIDE_CAMPAIGN_CHALLENGE());
  }

  return (
    <View style={style}>
      <PictureBanner
        image={image}
        title={title}
        text={tagline}
        onPress={() => ReactNavigationActions.campaignChallenge()}
      />
      {showHideButton && !participant_info.participating ? (
        <Touchable label={strings('kit.close')} onPress={hide} hitSlop={12} style={styles.hide}>
          <Icon icon="cross" size={12} color="black" />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The cross lies over the banner and takes no room from it. A radius of half its 24 points makes
 * it a circle, and hitSlop widens the touch area by up to 12 on each side.
 */
const styles = StyleSheet.create({
  hide: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#FFFFFFE6',
  },
});
