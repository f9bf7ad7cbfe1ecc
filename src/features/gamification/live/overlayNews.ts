import type { OlderEvent } from '@/api/gamification/olderEvents';
import { shownDescription } from '../missions';
import { sumOf } from '../rewards';

/** A card of the overlay, which shows them one after the other. */
export type OverlayItem =
  | { type: 'levelUp'; level: number; coinReward: number }
  | ({ title: string; description?: string; badge?: string | null } & (
      | { type: 'achievement'; xpReward: number }
      | { type: 'mission' }
    ));

/** What an event of the older socket brings. */
interface OverlayNews {
  item?: OverlayItem;
  points?: number;
  /** What has changed on the platform, and is to be loaded again. */
  reload?: 'user' | 'achievements';
}

/** `level` is the one that the member has been on so far. */
export function overlayNews({ name, data }: OlderEvent, level: number): OverlayNews {
  switch (name) {
    case 'level':
      return { points: data.levelUp ? undefined : data.xpGain, reload: 'user' };
    case 'character-stepProgressed':
      return { points: data.update.pointChange, reload: 'user' };
    case 'character-stepChanged': {
      const coinReward = sumOf(data.update.rewardsForStepChange, 'coin');
      return { item: { type: 'levelUp', level: level + 1, coinReward }, reload: 'user' };
    }
    case 'notification': {
      if (data.module !== 'level') return {};
      return { item: { type: 'levelUp', level: level + 1, coinReward: sumOf(data.rewards, 'coin') } };
    }
    case 'achievement-tierCompleted': {
      const tier = data.newState.tiers[Number(data.update.tierCompleted) - 1];
      const xpReward = sumOf(data.update.rewardsForCompletion, 'xp');
      return {
        item: tier && { type: 'achievement', ...describe(tier), xpReward },
        reload: 'achievements',
      };
    }
    case 'mission-missionCompleted': {
      if (data.sourceEvents[0]?.eventType === 'opt_in') return {};
      return { item: { type: 'mission', ...describe(data.newState.currentMission) } };
    }
    default:
      return {};
  }
}

const describe = ({ title, description, icon }: { title: string; description: string; icon?: string | null }) => ({
  title,
  description: shownDescription(description),
  badge: icon,
});
