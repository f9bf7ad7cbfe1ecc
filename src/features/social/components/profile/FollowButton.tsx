/*
 * Shows the one button that fits the friendship between the member and the shown user, and sends
 * the matching request. The checks run from top to bottom: a sent request, an existing friendship
 * and a received request each return their own outline button, and what remains gets a filled one.
 * Ending a friendship or withdrawing a request asks first, while following is sent at once.
 */
import type { ProfileUser } from '@/api/social/records';
import { OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { displayName, userNameOf } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { confirm } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { sendFollowRequest, sendUnfollowRequest } from '@/store/social/profile/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';

interface Props {
  user: ProfileUser;
  /** Closes the profile, when it cannot be loaded again. */
  leave: () => void;
}

export function FollowButton({ user, leave }: Props) {
  const { id, friendship } = user;
  const dispatch = useAppDispatch();
  // Both requests share this one submitter, so `change.busy` covers either of them. The parameter
  // is typed after the follow action, which means that the unfollow action must keep the same
  // signature.
  const change = useSubmit((action: typeof sendFollowRequest) => dispatch(action(id, leave)));
  const follow = () => change.run(sendFollowRequest);

  // Returns a press handler for the given question. Withdrawing and unfollowing differ only in
  // their texts, and both send the unfollow request.
  const askToUnfollow = (question: string, yes: string) => async () => {
    if (await confirm(strings('social.remove'), question, { yes })) await change.run(sendUnfollowRequest);
  };

  const outline = { color: brand.colors.primary, loading: change.busy };
  const filled = { colorPreset: 'primary', loading: change.busy, maxWidth: 120 } as const;

  if (friendship === 'friend_request_sent') {
    const withdraw = askToUnfollow(strings('social.cancel_follow_request'), strings('social.remove'));
    return <OutlineButton {...outline} text={strings('social.request_sent')} onPress={withdraw} />;
  }
  if (friendship === 'is_friend') {
    const stop = askToUnfollow(strings('social.stop_following_question', { name: userNameOf(user) }), strings('ok'));
    return <OutlineButton {...outline} text={strings('social.following')} onPress={stop} />;
  }
  // Pressing this sends an ordinary follow request in answer to the received one.
  if (friendship === 'friend_request_received') {
    return <OutlineButton {...outline} text={strings('social.friend_request_received')} onPress={follow} />;
  }
  // Reached only when none of the three states above applies. In this edition the button opens a
  // chat instead of following.
  if (isWL(OSTAVO)) {
    const openChat = () => ReactNavigationActions.chat({ userId: id, recipientName: displayName(user) });
    return <GradientButton {...filled} text={strings('social.send_message')} onPress={openChat} />;
  }
  return <GradientButton {...filled} text={strings('social.follow')} onPress={follow} />;
}
