/*
 * Builds gender choices in the caller's order, with labels looked up per call.
 */
import { strings } from '@/i18n/strings';

export const genderOptions = (order: readonly ('male' | 'female' | 'other')[]) =>
  order.map((id) => ({ id, label: strings(`home.account.pickers.gender.${id}`) }));
