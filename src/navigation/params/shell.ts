import { type Nested, route } from '../route';

const navigator = route<Nested | undefined>();

export const shellRoutes = {
  login_required: route(),
  blank: route(),
};

/** The routes that hold a navigator. `shop`, `challenges`, `me` and `profile` name a screen too, and are declared with it. */
export const navigatorRoutes = {
  tabs: navigator,
  navbar: navigator,

  // Stacks that open over the tabs.
  profileScene: navigator,
  my_pages: navigator,
  loginFlow: navigator,
  challengesStart: navigator,

  // Tabs.
  home: navigator,
  training: navigator,
  discover: navigator,
  social: navigator,
  notifications: navigator,
  menu: navigator,
  missions: navigator,
  onboarding: navigator,
  myGym: navigator,
  vdl_gym: navigator,
  brpbooking: navigator,
  marvohome: navigator,
  marvostore: navigator,
  marvomytraining: navigator,
  fendrahome: navigator,
  fendrastore: navigator,
  fendrabookings: navigator,
  fendragamification: navigator,
  fendramytraining: navigator,
  fendrasocial: navigator,
  wl_home: navigator,
  wl_training: navigator,
  wl_store: navigator,
  wl_me: navigator,
  qn_store: navigator,
};
