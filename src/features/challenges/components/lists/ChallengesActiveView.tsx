/*
 * Shows the running challenges in two sections, the company's and the others, once both sources
 * can be shown together. With no rows to show, the teaser appears inside EmptyLists instead.
 */
import { strings } from '@/i18n/strings';
import { getActiveCompanyChallenges } from '@/store/challenges/lists';
import { getActiveChallenges } from '@/store/challenges/overview';
import { isCompany, withTeaser } from '../../listRows';
import { useRows } from '../../useRows';
import { Campaign } from './Campaign';
import { ChallengeSections } from './ChallengeSections';
import { EmptyLists } from './EmptyLists';
import { Teaser } from './Teaser';
import { useTogether } from './useTogether';

/** What the member is in the middle of, with friends and at work. */
export function ChallengesActiveView() {
  const { data: company, ...companyStates } = useRows('company', getActiveCompanyChallenges);
  const { data: active, ...activeStates } = useRows('active', getActiveChallenges);
  const states = useTogether(companyStates, activeStates);

  // The second heading shows if at least one active challenge is not a company's. `every` is true
  // for an empty list, so a teaser alone stands without a heading.
  return (
    <ChallengeSections
      {...states}
      sections={[
        { title: strings('challenges.company_challenges'), data: company },
        { title: active.every(isCompany) ? undefined : strings('challenges.challenges'), data: withTeaser(active) },
      ]}
      ListHeaderComponent={<Campaign />}
      empty={
        <EmptyLists>
          <Teaser />
        </EmptyLists>
      }
    />
  );
}
