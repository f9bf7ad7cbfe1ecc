import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PELNO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { CampaignChallengeCard, CompanyChallengeCard } from '@/features/challenges/parts';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { Text } from '@/ui/text/Text';
import { loadMorePrograms } from '../../overviewLoads';
import { CardStrip } from './CardStrip';
import { SectionTitle } from './SectionTitle';
import { useChallenges } from './useChallenges';

interface Props {
  withCampaign?: boolean;
  /** While the challenges load, the section says so, stays quiet, or does not tell loading from loaded. */
  whileLoading?: 'announce' | 'hideTitle';
}

export function ChallengeSection({ withCampaign, whileLoading }: Props) {
  const dispatch = useAppDispatch();
  const { favourites, loading, campaign } = useChallenges();
  const cardWidth = useWindowDimensions().width * 0.6;
  const [first] = favourites;
  const announcing = loading && whileLoading === 'announce';
  const titled = announcing || (first && !(loading && whileLoading));

  return (
    <>
      {withCampaign && isWL(PELNO) && campaign?.id ? (
        <View style={styles.campaign}>
          <CampaignChallengeCard challenge={campaign} showHideButton />
        </View>
      ) : null}
      {titled ? <SectionTitle text={strings('challenges.challenges')} /> : null}
      {announcing && !first ? (
        <View style={styles.placeholder}>
          <ActivityIndicator aria-hidden color={brand.colors.highlight} />
          <Text color={brand.colors.light_text}>{strings('home.getting_challenges')}</Text>
        </View>
      ) : null}
      {first && favourites.length === 1 ? (
        <View style={styles.single}>
          <CompanyChallengeCard challenge={first} isFullWidth />
        </View>
      ) : null}
      {favourites.length > 1 ? (
        <CardStrip
          items={favourites}
          keyOf={({ id }) => `${id}`}
          renderCard={(challenge) => (
            <View style={{ width: cardWidth, minHeight: (cardWidth * 9) / 16 }}>
              <CompanyChallengeCard challenge={challenge} isLarge />
            </View>
          )}
          onEndReached={() => dispatch(loadMorePrograms())}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', gap: 10, padding: 24 },
  // The cards' heights, since their code is still to come.
  campaign: { minHeight: 124 },
  single: { minHeight: 132, paddingHorizontal: 16, paddingBottom: 16 },
});
