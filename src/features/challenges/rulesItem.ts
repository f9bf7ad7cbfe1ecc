/*
 * Builds menu items that open a challenge's rules in a Markdown lightbox. A challenge has a list
 * of rules, of which "a" and "b" become the bullets "* a" and "* b" on lines of their own; a
 * campaign's rules are passed on as they are.
 */
import type { CampaignChallengeRecord, ChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

const itemFor = (title: string, text: string): MenuItem => ({
  title,
  action: () => ReactNavigationActions.markdown_lightbox({ data: { header: title, text } }),
});

/** Opens a challenge's rules from the menu of its screen. */
export const rulesItem = ({ rules }: ChallengeRecord): MenuItem =>
  itemFor(strings('challenges.rules'), rules.map((rule) => `* ${rule}\n`).join(''));

export const campaignRulesItem = ({ rules }: CampaignChallengeRecord): MenuItem =>
  itemFor(strings('campaign_challenge.rules_title'), rules);
