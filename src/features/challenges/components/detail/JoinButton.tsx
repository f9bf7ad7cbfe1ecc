/*
 * Draws the join button and leads through the questions that `join_params` lists. Pressing it
 * opens the date picker or calls goOn at once, and goOn either joins or opens the page where
 * activities are chosen. The day is handed along as an argument and never stored.
 */
import { useState } from 'react';
import type { ActivityTypeId, ChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { joinChallenge } from '@/store/challenges/actions';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { choiceRule } from '../../challengeTexts';

/** Joins a challenge, after asking for whatever it wants to know: first the day to start on, then what counts. */
export function JoinButton({ challenge }: { challenge: ChallengeRecord }) {
  const { id, participant_info } = challenge;
  const { join_params, match_activities } = participant_info;
  const dispatch = useAppDispatch();
  const [asksForDay, setAsksForDay] = useState(false);
  // Without a day, joinChallenge gets undefined in its place.
  const join = useSubmit((day?: Day) => dispatch(joinChallenge(id, day)));

  // With both 'start_date' and 'activities' asked for, the press opens the picker, its day comes
  // here, and the page's callback joins with the day and the activities. With neither, the press
  // joins directly.
  function goOn(day?: Day) {
    if (!join_params.includes('activities')) return void join.run(day);
    ReactNavigationActions.selectChallengeActivity({
      challengeId: id,
      activities: {},
      match_activities,
      rules: choiceRule(challenge),
      // Dispatches by itself and not through `join`, so the button shows no loading for this way.
      callback: (activities: ActivityTypeId[]) => dispatch(joinChallenge(id, day, activities)),
    });
  }

  return (
    <>
      <GradientButton
        text={strings('challenges.join_button')}
        size="large"
        colorPreset="primary"
        loading={join.busy}
        onPress={() => (join_params.includes('start_date') ? setAsksForDay(true) : goOn())}
      />
      <DatePicker
        visible={asksForDay}
        onCancel={() => setAsksForDay(false)}
        onConfirm={(day) => {
          // The sheet is told to close first, as goOn may open another page.
          setAsksForDay(false);
          goOn(day);
        }}
      />
    </>
  );
}
