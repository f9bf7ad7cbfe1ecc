import type { ScreenName, ScreenRoute } from '../registry/registry';
import { challenge, coaching, diary, feed } from './groups';

/**
 * What a screen opens inside its own stack. Every stack that holds the screen gets these routes too.
 * The routes of the root, such as editors and popups, are within reach of all screens and need no entry.
 */
export const leadsTo: Partial<Record<ScreenName, readonly ScreenRoute[]>> = {
  NotationContainer: [
    'exercises',
    'comments',
    'boosts',
    'friend',
    'workout',
    'product',
    'active_program',
    'statisticDetailsScene',
    'measurementDetails',
    'genericWebViewScene',
  ],
  TorvaneNotationScene: ['comments', 'boosts', 'friend'],
  ActivityList: [...diary, 'comments', 'boosts'],
  PlannedActivityList: diary,
  MissedActivityList: diary,
  WorkoutScene: ['notation', 'product', 'coach', 'genericWebViewScene'],
  UserTemplatesScene: ['workout', 'notation', 'favorites'],
  AcceptWorkoutScene: ['workout', 'favorites'],
  Social: feed,
  FendraSocial: feed,
  FriendScene: feed,
  StreamItemScene: feed,
  GroupScene: feed,
  FriendsView: ['friend'],
  CommentsScene: ['friend', 'notation', 'group'],
  BoostsScene: ['friend'],
  ChallengeDetailsScene: challenge,
  CoachProductHandler: coaching,
  StatsScene: ['statisticDetailsScene', 'testValues', 'measurementDetails'],
  GamificationScene: ['achievements', 'avatarScene', 'friend'],
  StreakScene: ['streakDetails'],
  Connections: ['connectionDetails', 'gym_connection'],
  ProfileSettingsScene: [
    'editAccount',
    'privacySettings',
    'unitSettings',
    'notificationSettings',
    'helpcenter',
    'connections',
    'user_onboarding',
    'genericWebViewScene',
  ],
  ProfileScene: ['survey'],
  Account: ['deleteAccount'],
  HelpCenterScene: ['deleteAccount', 'genericWebViewScene'],
  OnboardingStartScene: ['me'],
  ReceiptsScene: ['sendReceipts'],
};
