import type { ChallengeRecord } from '@/api/challenges/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

/** Opens a challenge's rules from the menu of its screen. */
export function rulesItem({ rules }: ChallengeRecord): MenuItem {
  const title = strings('challenges.rules');
  const text = rules.map((rule) => `* ${rule}\n`).join('');
  return { title, action: () => ReactNavigationActions.markdown_lightbox({ data: { header: title, text } }) };
}
