import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const gym = area({
  screens: {
    Home: notBuilt('Home'),
    MarvoHomeScene: notBuilt('MarvoHomeScene'),
    FendraHomeScene: notBuilt('FendraHomeScene'),
    BrekkoSocialStart: notBuilt('BrekkoSocialStart'),
    MyGymScene: notBuilt('MyGymScene'),
    NewsScene: () => import('@/features/news/screens/NewsScene').then((m) => m.NewsScene),
    FendraMyGymScene: notBuilt('FendraMyGymScene'),
    MyMembershipScene: notBuilt('MyMembershipScene'),
    DeepLinkMyPages: notBuilt('DeepLinkMyPages'),
    MemberQrScene: notBuilt('MemberQrScene'),
  },
  routes: {
    homeScene: 'Home',
    marvohomestart: 'MarvoHomeScene',
    fendrahomestart: 'FendraHomeScene',
    brekkoSocialStart: 'BrekkoSocialStart',
    my_gym: 'MyGymScene',
    news: 'NewsScene',
    fendramygym: 'FendraMyGymScene',
    fendramymembership: 'MyMembershipScene',
    deeplinkwrapper: 'DeepLinkMyPages',
    memberQr: 'MemberQrScene',
  },
  leadsTo: {
    NewsScene: ['challengeDetails', 'group', 'product'],
  },
});
