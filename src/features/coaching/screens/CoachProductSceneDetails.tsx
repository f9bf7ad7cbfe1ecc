/*
 * Shows the entries of a plan under their days. `usePlan` holds the days on show, their entries
 * and the steps to other weeks, and the page passes these on to the selector and the list. A
 * weekly plan gets the selector with its arrows; any other is one list around today.
 */
import { useRef } from 'react';
import { PushedPage } from '@/features/common/components/PushedPage';
import { dateText, rangeText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { HorizontalSelector } from '@/ui/buttons/HorizontalSelector';
import { useToday } from '@/ui/useNow';
import { PlanList, type PlanListHandle } from '../components/PlanList';
import { groupByDay, weekTitle } from '../plan';
import { usePlan } from '../usePlan';

/**
 * Given to the selector where there is no week to step to. The arrow on that side is disabled as
 * well.
 */
const noMove = () => {};

/** What a program has planned, week by week or around today. */
export function CoachProductSceneDetails({ route: { params } }: ScreenProps<'active_program_details'>) {
  const { weekly } = params;
  // Has a place in the list even without entries, but not in a weekly plan, where only days with
  // entries appear.
  const today = useToday();
  const plan = usePlan(params);
  const list = useRef<PlanListHandle>(null);
  const { start, end } = plan.shown;
  // Moving the list is enough when today is already on show. A weekly plan may be at another week,
  // so it is reopened too; if that changes `start`, the list gets a new key and is mounted afresh.
  function showToday() {
    list.current?.showToday();
    if (weekly) void plan.reopen();
  }
  return (
    <PushedPage
      title={strings('home.active_program.plan')}
      buttons={[{ text: strings('home.active_program.show_today'), action: showToday }]}
    >
      {weekly ? (
        <HorizontalSelector
          value={weekTitle(plan.shown, params)}
          subTitle={rangeText(dateText(start, 'DD MMM YYYY'), dateText(end, 'DD MMM YYYY'))}
          refreshing={plan.isStepping}
          onLeft={plan.previous ?? noMove}
          onRight={plan.next ?? noMove}
          prevDisable={!plan.previous}
          nextDisable={!plan.next}
        />
      ) : null}
      <PlanList
        // Each week begins at its own start.
        key={start}
        ref={list}
        days={plan.entries ? groupByDay(plan.entries, weekly ? undefined : today) : []}
        loading={plan.loading}
        failed={plan.failed}
        onRefresh={plan.onRefresh}
        onRetry={plan.reopen}
        empty={{ icon: 'calendar', title: strings('home.active_program.no_plans_today') }}
        onOpen={plan.entryOpened}
      />
    </PushedPage>
  );
}
