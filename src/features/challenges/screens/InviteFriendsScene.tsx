/*
 * Lets the member tick people and invites them all at once. The ticked ids are the only link
 * between the list and the footer: the list toggles them, and the footer shows a button with their
 * count. After a successful invitation those ids are unticked and a mark replaces the button for a
 * while, then the footer shows whatever is ticked by then, or goes.
 */
import { useEffect, useState } from 'react';
import { PushedPage } from '@/features/common/components/PushedPage';
import { FriendsAndSuggestions } from '@/features/social/components/FriendsAndSuggestions';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { inviteChallenge } from '@/store/challenges/actions';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { PageFooter } from '@/ui/layout/PageFooter';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { DoneMark } from '../components/DoneMark';
import { SelectUserView } from '../components/SelectUserView';

/**
 * Passed to the list along with its search.
 */
const PAUSE_MS = 500;
/**
 * How long the mark stays, in milliseconds.
 */
const SENT_MS = 2000;

/** Invites friends and others to a challenge. */
export function InviteFriendsScene({ route }: ScreenProps<'challengeInviteFriends'>) {
  const { challengeId } = route.params;
  const dispatch = useAppDispatch();
  const easeLayout = useLayoutAnimation();
  const [selected, setSelected] = useState<readonly number[]>([]);
  const [isSent, setSent] = useState(false);

  // Starts the clock only when the mark appears. The cleanup stops it if the screen closes first,
  // so no state is set afterwards.
  useEffect(() => {
    if (!isSent) return;
    const timer = setTimeout(() => {
      easeLayout();
      setSent(false);
    }, SENT_MS);
    return () => clearTimeout(timer);
  }, [isSent, easeLayout]);

  // Works on the latest ids, so quick taps do not undo each other. With 3 and 7 ticked, a tap on 7
  // leaves 3, and a tap on 9 gives 3, 7 and 9.
  const toggle = (id: number) =>
    setSelected((held) => (held.includes(id) ? held.filter((other) => other !== id) : [...held, id]));

  const invite = useSubmit(async () => {
    // On failure everything stays ticked, so the same invitation can be tried again.
    if (!(await dispatch(inviteChallenge(challengeId, selected)))) return;
    // Comes before the two changes of state, so that it covers the new layout they bring. In the
    // filter, selected is the list as it was sent and held the list as it is now: with 3 and 7
    // sent and 9 ticked meanwhile, 9 remains.
    easeLayout();
    // Whoever was ticked meanwhile has not been invited.
    setSelected((held) => held.filter((id) => !selected.includes(id)));
    setSent(true);
  });

  const button = (
    <GradientButton
      text={strings('challenges.invite_button', { count: selected.length })}
      size="large"
      colorPreset="primary"
      loading={invite.busy}
      onPress={invite.run}
    />
  );
  // A search unticks everyone, so an invitation covers only those ticked since. The mark keeps the
  // footer open even when nobody is ticked, which is the usual case right after sending.
  return (
    <PushedPage title={strings('challenges.invite_title')}>
      <FriendsAndSuggestions
        heading={strings('challenges.friends')}
        placeholder={strings('challenges.search_placeholder')}
        pause={PAUSE_MS}
        onSearch={() => setSelected([])}
        drawUser={(user) => (
          <SelectUserView user={user} selected={selected.includes(user.id)} onPress={() => toggle(user.id)} />
        )}
      />
      {isSent || selected.length > 0 ? (
        <PageFooter>{isSent ? <DoneMark text={strings('social.invite_sent_label')} /> : button}</PageFooter>
      ) : null}
    </PushedPage>
  );
}
