import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const gamification = area({
  screens: {
    GamificationHubScene: notBuilt('GamificationHubScene'),
    GamificationScene: notBuilt('GamificationScene'),
    AchievementsScene: notBuilt('AchievementsScene'),
    AchievementInfo: notBuilt('AchievementInfo'),
    AvatarScene: notBuilt('AvatarScene'),
    MissionScene: notBuilt('MissionScene'),
    MissionDetailScene: notBuilt('MissionDetailScene'),
    AllMissionsScene: notBuilt('AllMissionsScene'),
    StreakScene: notBuilt('StreakScene'),
    StreakDetailScene: notBuilt('StreakDetailScene'),
    RewardsScene: notBuilt('RewardsScene'),
    RewardsAndAchievementsScene: notBuilt('RewardsAndAchievementsScene'),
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
  },
});
