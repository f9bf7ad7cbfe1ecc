/*
 * Croatian texts for opening the gym door by location.
 */
import type { gym as english } from '../en/gym';

/**
 * An inexact position is cured in the settings, an unknown one by going outdoors.
 */
export const gym: typeof english = {
  position_inexact: 'Vrata se otvaraju samo uz tvoju preciznu lokaciju. Dopusti je u postavkama.',
  position_unknown: 'Tvoja lokacija nije pronađena. Izađi na otvoreno i pokušaj ponovno.',
  no_home_gym: 'Tvoje članstvo još nema matičnu teretanu.',
};
