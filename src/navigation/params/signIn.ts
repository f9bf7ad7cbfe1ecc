import { route } from '../route';

interface InAssociation {
  association?: object;
}

export const signInRoutes = {
  /** Also the first screen of the questionnaire. */
  start: route(),
  /** Also the root route that holds the login flow. */
  login: route<{ logOut?: boolean } | undefined>(),
  signup: route(),
  signupCode: route(),
  forgotPassword: route(),
  marvoLanding: route(),
  startSceneMarvo: route(),
  loginMarvo: route<InAssociation | undefined>(),
  signupMarvo: route<{ code?: string; association: number } | undefined>(),
  signupDigitalMarvo: route<InAssociation | undefined>(),
  signupCodeMarvo: route<InAssociation | undefined>(),
  forgotPasswordMarvo: route<InAssociation | undefined>(),
};
