/*
 * Types start, gym and membership screens that take no parameters, since `route()` defaults to
 * `undefined`.
 */
import { route } from '../route';

export const gymRoutes = {
  homeScene: route(),
  marvohomestart: route(),
  fendrahomestart: route(),
  brekkoSocialStart: route(),
  my_gym: route(),
  gettingStarted: route(),
  fendramygym: route(),
  fendramymembership: route(),
  deeplinkwrapper: route(),
  memberQr: route(),
};
