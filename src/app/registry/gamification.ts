/*
 * Declares the gamification screens as loaders that import on demand, the routes that show them,
 * and the moves between them. From the hub a user can go to missions, achievements or a streak's
 * details, and the list of all missions leads on to a single mission. The overlay and coin shop
 * views are loaded the same way but have no route, so they are reached by screen name alone.
 */
import { area } from './area';

export const gamification = area({
  screens: {
    // Shown by gamificationStart, while the route gamification shows GamificationScene; the two
    // are easy to mix up. The hub lists streakDetails itself, so it can open the details without
    // passing through StreakScene.
    GamificationHubScene: () =>
      import('@/features/gamification/screens/GamificationHubScene').then((m) => m.GamificationHubScene),
    GamificationScene: () =>
      import('@/features/gamification/screens/GamificationScene').then((m) => m.GamificationScene),
    AchievementsScene: () =>
      import('@/features/gamification/screens/AchievementsScene').then((m) => m.AchievementsScene),
    AchievementInfo: () => import('@/features/gamification/screens/AchievementInfo').then((m) => m.AchievementInfo),
    AvatarScene: () => import('@/features/gamification/screens/AvatarScene').then((m) => m.AvatarScene),
    MissionScene: () => import('@/features/gamification/screens/MissionScene').then((m) => m.MissionScene),
    // Shown by join_mission. Both the hub and AllMissionsScene list that route, so this screen can
    // be stacked on either of them.
    MissionDetailScene: () =>
      import('@/features/gamification/screens/MissionDetailScene').then((m) => m.MissionDetailScene),
    AllMissionsScene: () => import('@/features/gamification/screens/AllMissionsScene').then((m) => m.AllMissionsScene),
    StreakScene: () => import('@/features/gamification/screens/StreakScene').then((m) => m.StreakScene),
    // Listed by StreakScene and by the hub, so a rename of streakDetails has to be made in both
    // lists as well as in the route table.
    StreakDetailScene: () =>
      import('@/features/gamification/screens/StreakDetailScene').then((m) => m.StreakDetailScene),
    RewardsScene: () => import('@/features/gamification/screens/RewardsScene').then((m) => m.RewardsScene),
    RewardsAndAchievementsScene: () =>
      import('@/features/gamification/screens/RewardsAndAchievementsScene').then((m) => m.RewardsAndAchievementsScene),
    // This view and the two overlay views below have no entry in routes. A caller has to know the
    // screen name and ask screenEntry for it, so renaming one of these keys affects those callers
    // directly.
    CoinShopView: () =>
      import('@/features/gamification/live/components/coinShop/CoinShopView').then((m) => m.CoinShopView),
    GamificationOverlayView: () =>
      import('@/features/gamification/live/components/overlay/GamificationOverlayView').then(
        (m) => m.GamificationOverlayView,
      ),
    ZezoLvlUpOverlayView: () =>
      import('@/features/gamification/live/components/levelUp/ZezoLvlUpOverlayView').then(
        (m) => m.ZezoLvlUpOverlayView,
      ),
  },
  routes: {
    gamificationStart: 'GamificationHubScene',
    gamification: 'GamificationScene',
    achievements: 'AchievementsScene',
    achievement_info: 'AchievementInfo',
    avatarScene: 'AvatarScene',
    missionStart: 'MissionScene',
    join_mission: 'MissionDetailScene',
    all_missions: 'AllMissionsScene',
    streaks: 'StreakScene',
    streakDetails: 'StreakDetailScene',
    rewards: 'RewardsScene',
    rewards_and_achievements: 'RewardsAndAchievementsScene',
  },
  leadsTo: {
    GamificationScene: ['achievements', 'avatarScene', 'friend'],
    StreakScene: ['streakDetails'],
    GamificationHubScene: ['join_mission', 'all_missions', 'achievements', 'streakDetails'],
    AllMissionsScene: ['join_mission'],
  },
});
