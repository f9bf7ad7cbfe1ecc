/*
 * Finnish labels for logging an activity: values, blocks, icons, steps and muscle groups.
 */
import type { logging as english } from '../en/logging';

/**
 * step_of uses a slash, so step 2 of 5 reads "Vaihe 2/5" and the numbers need no case endings.
 */
export const logging: typeof english = {
  more_values: 'Lisää arvoja',
  fewer_values: 'Vähemmän arvoja',
  move_up: 'Siirrä ylös',
  move_down: 'Siirrä alas',
  block_title: 'Osion nimi',
  icon_number: 'Kuvake {{number}}',
  step_of: 'Vaihe {{step}}/{{count}}',
  muscle_groups: 'Lihasryhmät',
  about: 'Tietoja: {{name}}',
  actions_for: 'Toiminnot: {{name}}',
  no_matches: 'Haullasi ei löytynyt mitään',
  discard_workout: 'Hylätäänkö tallentamaton suoritus?',
};
