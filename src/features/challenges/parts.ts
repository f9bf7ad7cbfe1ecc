import type { ComponentType } from 'react';
import { notBuilt } from '@/lib/notBuilt';

// What other areas show of challenges.

type Card<Look extends string> = ComponentType<{ challenge: object } & Partial<Record<Look, boolean>>>;

export const CampaignChallengeCard: Card<'showHideButton'> = notBuilt('CampaignChallengeCard');
export const CompanyChallengeCard: Card<'isFullWidth' | 'isLarge'> = notBuilt('CompanyChallengeCard');
export const ChallengesTab = notBuilt('Challenges');
export const AllChallengesTab = notBuilt('AllChallengesScene');
