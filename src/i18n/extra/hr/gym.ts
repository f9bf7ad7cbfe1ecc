import type { gym as english } from '../en/gym';

export const gym: typeof english = {
  position_unknown: 'Tvoja lokacija nije pronađena. Izađi na otvoreno i pokušaj ponovno.',
  no_home_gym: 'Tvoje članstvo još nema matičnu teretanu.',
};
