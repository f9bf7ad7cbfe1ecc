/*
 * Decides which rows the add sheet offers and in what order. `rowNames` picks the names by
 * edition, and `menuConfig` joins each with its icon, its action and a title key built from the
 * name.
 */
import { FENDRA, KOVANTA, MARVO, MORVANTA, TORVANE, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { ImageName } from '@/config/style';
import type { AddAction } from './addActions';

/**
 * The keys also form the title keys: `steps` becomes `home.button_steps`, so renaming one needs a
 * matching text. `injury` and `rest` share an action and differ in icon and title.
 */
const rows = {
  padelworkout: { icon: 'add_activity_training', onPressAction: 'log_padelworkout' },
  padelcompetition: { icon: 'add_activity_competition', onPressAction: 'log_padelcompetition' },
  form: { icon: 'popup_shape', onPressAction: 'add_form' },
  exercise: { icon: 'popup_exercise', onPressAction: 'add_workout' },
  activity: { icon: 'popup_plan', onPressAction: 'add_activity' },
  weight: { icon: 'popup_weight', onPressAction: 'add_weight' },
  steps: { icon: 'popup_steps', onPressAction: 'add_steps' },
  measurements: { icon: 'popup_measurements', onPressAction: 'add_measurements' },
  plan: { icon: 'popup_plan', onPressAction: 'plan_workout' },
  injury: { icon: 'popup_injury', onPressAction: 'add_injury' },
  rest: { icon: 'popup_rest', onPressAction: 'add_injury' },
  rank: { icon: 'rank_notation_star', onPressAction: 'add_rank' },
} satisfies Record<string, { icon: ImageName; onPressAction: AddAction }>;

/**
 * The first match wins. The first four editions get the same rows inline or not; Fendra and
 * Morvanta have lists of their own only outside a calendar. Inline they fall through to the common
 * list, where Fendra gains `plan` and Morvanta loses `activity`.
 */
function rowNames(inline: boolean): (keyof typeof rows)[] {
  if (isWL(KOVANTA)) return ['exercise', 'steps', 'form', 'plan', 'injury'];
  if (isWL(TORVANE)) return ['form', 'exercise', 'activity', 'steps'];
  if (isWL(MARVO)) return ['exercise', 'steps', 'form', 'rest'];
  if (isWL(VOLLARO)) return ['padelworkout', 'padelcompetition', 'exercise', 'steps', 'rank'];
  if (!inline && isWL(FENDRA)) return ['exercise', 'weight', 'steps', 'measurements', 'form', 'injury'];
  if (!inline && isWL(MORVANTA))
    return ['form', 'exercise', 'activity', 'weight', 'steps', 'measurements', 'plan', 'injury'];
  return ['exercise', 'weight', 'steps', 'measurements', 'form', 'plan', 'injury'];
}

/** What this edition's add sheet offers, in order. A calendar's `inline` sheet knows fewer editions. */
export const menuConfig = (inline = false) =>
  rowNames(inline).map((name) => ({ titleKey: `home.button_${name}` as const, ...rows[name] }));
