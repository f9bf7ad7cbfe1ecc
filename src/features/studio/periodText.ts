/*
 * Words a membership's agreement period: ongoing goes before any months, 1 takes the singular, and
 * an unknown period gives an empty text.
 */
import type { Membership } from '@/api/studio/records';
import { strings } from '@/i18n/strings';

/** "Ongoing", or "12 months". */
export function periodText({ agreementPeriod }: Membership): string {
  if (agreementPeriod?.ongoing === '1') return strings('vdl.agreementPeriod.ongoing');
  const { months } = agreementPeriod ?? {};
  return months === undefined ? '' : `${months} ${strings(months === 1 ? 'pt_online.month' : 'pt_online.months')}`;
}
