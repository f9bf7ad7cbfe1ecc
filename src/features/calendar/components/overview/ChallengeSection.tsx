/*
 * Shows the favourite challenges in the form their number asks for: one as a full-width card,
 * several as a sideways strip under a title, with an optional campaign card above. A placeholder
 * can stand in until the first answer. A failed load gives a retry row, which makes way for the
 * placeholder while the load runs again. Title and top margin follow from the same flags, so that
 * what arrives fits the place kept for it.
 */
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { CampaignChallengeCard, CompanyChallengeCard } from '@/features/challenges/parts';
import { strings } from '@/i18n/strings';
import { isBusy } from '@/store/busy';
import { favouriteChallengesLoading, getActiveChallenges } from '@/store/challenges/overview';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useArrival } from '@/ui/layout/useArrival';
import { FailedState } from '@/ui/lists/LoadStates';
import { Text } from '@/ui/text/Text';
import { loadMorePrograms } from '../../overviewLoads';
import { CardStrip } from './CardStrip';
import { SectionTitle } from './SectionTitle';
import { CARD_GAP, CARD_HEIGHTS, ROOM } from './sizes';
import { useChallenges } from './useChallenges';

const MARGIN = 16;

interface Props {
  withCampaign?: boolean;
  /** Also keeps the place of challenges of which nothing is known yet. */
  announced?: boolean;
  /** The page is out of sight until its first answers have come. */
  held?: boolean;
}

export function ChallengeSection({ withCampaign, announced, held }: Props) {
  const dispatch = useAppDispatch();
  // A null `expected` leaves it to `announced` whether a place is kept. Zero is an answer, and
  // keeps none even with `announced` set.
  const { favourites, awaited, missing, expected, campaign, campaignAwaited } = useChallenges();
  const busy = useAppSelector((state) => isBusy(state, favouriteChallengesLoading));
  const cardWidth = useWindowDimensions().width * 0.6;
  // Cards in the strip are 16 to 9: a window 400 wide gives a width of 240 and a height of 135.
  const cardHeight = (cardWidth * 9) / 16;
  const [first] = favourites;
  // From the start until the first answer, so that nothing below moves.
  const announcing = awaited && (expected === null ? announced : expected > 0);

  // The hook stands first in the chain because it must run on every render; behind `withCampaign
  // &&` it would be skipped at times.
  const hasCampaign = useArrival(campaignAwaited || !!campaign?.id, held) && withCampaign && isWL(PELNO);
  // A single card says itself what it is, and leaves its title's room to the day strip.
  const isTitled = missing || favourites.length > 1 || (announcing && Number(expected) > 1);
  // The campaign already leaves `ROOM` beneath it, so the negative margin brings the distance to
  // `ROOM + CARD_GAP - ROOM`, which is `CARD_GAP`.
  const top = isTitled ? 0 : hasCampaign ? CARD_GAP - ROOM : CARD_GAP;

  // `Number(null)` is 0, so an unknown count gets the height of a single card, while an expected 3
  // raises the placeholder to that of the strip.
  return (
    <>
      {hasCampaign ? (
        <View style={styles.campaign}>
          {campaign?.id ? <CampaignChallengeCard challenge={campaign} showHideButton /> : null}
        </View>
      ) : null}
      {isTitled ? <SectionTitle text={strings('challenges.challenges')} /> : null}
      {missing && !busy ? <FailedState compact onRetry={() => dispatch(getActiveChallenges(0, true))} /> : null}
      {announcing || (missing && busy) ? (
        <View
          style={[styles.placeholder, { marginTop: top }, Number(expected) > 1 && { minHeight: cardHeight + ROOM }]}
        >
          <ActivityIndicator aria-hidden color={brand.colors.highlight} />
          <Text color={brand.colors.light_text}>{strings('home.getting_challenges')}</Text>
        </View>
      ) : null}
      {first && favourites.length === 1 ? (
        <View style={[styles.single, { marginTop: top }]}>
          <CompanyChallengeCard challenge={first} isFullWidth />
        </View>
      ) : null}
      {favourites.length > 1 ? (
        <CardStrip
          items={favourites}
          keyOf={({ id }) => `${id}`}
          renderCard={(challenge) => (
            <View style={{ width: cardWidth, minHeight: cardHeight }}>
              <CompanyChallengeCard challenge={challenge} isLarge />
            </View>
          )}
          onEndReached={() => dispatch(loadMorePrograms())}
        />
      ) : null}
    </>
  );
}

/**
 * `placeholder` and `single` share one minimum height with `ROOM` inside it as padding, so that
 * one can replace the other without a jump.
 */
const styles = StyleSheet.create({
  // The cards' heights, since their code is still to come.
  placeholder: {
    minHeight: CARD_HEIGHTS.challenge + ROOM,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingBottom: ROOM,
  },
  campaign: { minHeight: CARD_HEIGHTS.campaign, marginTop: CARD_GAP, marginBottom: ROOM, marginHorizontal: MARGIN },
  single: { minHeight: CARD_HEIGHTS.challenge + ROOM, paddingHorizontal: MARGIN, paddingBottom: ROOM },
});
