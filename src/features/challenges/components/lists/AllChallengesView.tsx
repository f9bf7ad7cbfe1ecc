/*
 * Shows running and completed challenges in one sectioned list, fed by three separate row sources.
 * Their rows are merged into two sections, and useTogether merges their states into one set for
 * the list.
 */
import { strings } from '@/i18n/strings';
import { getActiveCompanyChallenges, getCompletedChallenges } from '@/store/challenges/lists';
import { getActiveChallenges } from '@/store/challenges/overview';
import { isCompany, withTeaser } from '../../listRows';
import { useRows } from '../../useRows';
import { Campaign } from './Campaign';
import { ChallengeSections, type ChallengeSectionsProps } from './ChallengeSections';
import { Teaser } from './Teaser';
import { useTogether } from './useTogether';

/** The member's challenges, those that run before those that are over. */
export function AllChallengesView({ renderScrollComponent }: Pick<ChallengeSectionsProps, 'renderScrollComponent'>) {
  // The company's challenges have a list of their own and are put before the other active ones.
  const { data: company, ...companyStates } = useRows('company', getActiveCompanyChallenges);
  const { data: active, ...activeStates } = useRows('active', getActiveChallenges);
  const { data: completed, ...completedStates } = useRows('completed', getCompletedChallenges);
  // Every source shown has to be passed in, since ChallengeSections waits for `isWhole` before it
  // draws a section.
  const states = useTogether(companyStates, activeStates, completedStates);

  // Company challenges are filtered out of the completed ones, so that section may end up empty
  // and vanish with its heading.
  return (
    <ChallengeSections
      {...states}
      renderScrollComponent={renderScrollComponent}
      sections={[
        { title: strings('challenges.active'), data: [...company, ...withTeaser(active)] },
        { title: strings('challenges.completed'), data: completed.filter((challenge) => !isCompany(challenge)) },
      ]}
      ListHeaderComponent={<Campaign />}
      empty={<Teaser />}
    />
  );
}
