import type { AssociationRecord } from '@/api/signIn/records';
import { route } from '../route';

interface InAssociation {
  association: AssociationRecord;
}

export const signInRoutes = {
  /** Also the first screen of the questionnaire. */
  start: route(),
  /** Also the root route that holds the login flow. */
  login: route<{ logOut?: boolean } | undefined>(),
  signup: route(),
  signupCode: route<InAssociation>(),
  forgotPassword: route(),
  marvoLanding: route(),
  startSceneMarvo: route(),
  loginMarvo: route<InAssociation>(),
  signupMarvo: route<{ code?: string; association: number }>(),
  signupDigitalMarvo: route<InAssociation | undefined>(),
  signupCodeMarvo: route<InAssociation>(),
  forgotPasswordMarvo: route<InAssociation>(),
};
