/*
 * Turns one row of the campaign's results into a `Standing`, with avatar, place, name and value.
 * The bar's length is the row's value measured against the leader's.
 */
import type { CampaignResultRow } from '@/api/challenges/records';
import { displayName } from '@/features/common/displayName';
import { amountText, numberText } from '@/i18n/unitTexts';
import { Avatar } from '@/ui/images/Avatar';
import { placeText, shareOf } from '../../standings';
import { Standing } from '../toplists/Standing';

interface Props {
  result: CampaignResultRow;
  /**
   * Should be the same for all rows of a list, or their bars cannot be compared.
   */
  leaderValue: number;
}

/** A participant's place this week. */
export function CampaignChallengeUserView({ result, leaderValue }: Props) {
  const { user, position, value, unit } = result;
  const name = displayName(user);
  return (
    <Standing
      badge={<Avatar uri={user.image} name={name} size={50} />}
      label={placeText(position, `#${numberText(position)} ${name}`)}
      value={amountText(value, unit)}
      percent={shareOf(value, leaderValue)}
    />
  );
}
