import { route } from '../route';

export const gymRoutes = {
  homeScene: route(),
  marvohomestart: route(),
  fendrahomestart: route(),
  brekkoSocialStart: route(),
  my_gym: route(),
  fendramygym: route(),
  fendramymembership: route(),
  news: route<object>(),
  deeplinkwrapper: route(),
  memberQr: route(),
};
