import type { NewsItem } from '@/api/news/records';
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
  news: route<{ newsitem: NewsItem }>(),
  deeplinkwrapper: route(),
  memberQr: route(),
};
