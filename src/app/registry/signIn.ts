/*
 * Declares the start, login, signup and password screens, with a general set and a Marvo set side
 * by side. The sets have separate routes, so login shows LoginScene and loginMarvo shows
 * MarvoLoginScene. No screen has a leadsTo entry, so the moves between them aren't described by
 * these tables.
 */
import { area } from './area';

export const signIn = area({
  screens: {
    StartScene: () => import('@/features/signIn/screens/StartScene').then((m) => m.StartScene),
    LoginScene: () => import('@/features/signIn/screens/LoginScene').then((m) => m.LoginScene),
    // Has no route, so the usual screen for login is never this one; a stack has to name it
    // directly.
    LoginSceneBrekko: () => import('@/features/signIn/screens/LoginSceneBrekko').then((m) => m.LoginSceneBrekko),
    SignupScene: () => import('@/features/signIn/screens/SignupScene').then((m) => m.SignupScene),
    // The general counterpart of ForgotPasswordSceneMarvo, and the two have separate routes,
    // forgotPassword and forgotPasswordMarvo.
    ForgotPasswordScene: () =>
      import('@/features/signIn/screens/ForgotPasswordScene').then((m) => m.ForgotPasswordScene),
    MarvoLanding: () => import('@/features/signIn/screens/MarvoLanding').then((m) => m.MarvoLanding),
    StartSceneMarvo: () => import('@/features/signIn/screens/StartSceneMarvo').then((m) => m.StartSceneMarvo),
    // The brand stands first in this name but last in its route loginMarvo and in the neighbouring
    // StartSceneMarvo.
    MarvoLoginScene: () => import('@/features/signIn/screens/MarvoLoginScene').then((m) => m.MarvoLoginScene),
    SignupSceneMarvo: () => import('@/features/signIn/screens/SignupSceneMarvo').then((m) => m.SignupSceneMarvo),
    SignupDigitalMarvo: () => import('@/features/signIn/screens/SignupDigitalMarvo').then((m) => m.SignupDigitalMarvo),
    // Both signupCode and signupCodeMarvo show this screen. There is no general version, so
    // changing it affects both routes.
    SignupCodeSceneMarvo: () =>
      import('@/features/signIn/screens/SignupCodeSceneMarvo').then((m) => m.SignupCodeSceneMarvo),
    ForgotPasswordSceneMarvo: () =>
      import('@/features/signIn/screens/ForgotPasswordSceneMarvo').then((m) => m.ForgotPasswordSceneMarvo),
  },
  routes: {
    start: 'StartScene',
    login: 'LoginScene',
    signup: 'SignupScene',
    signupCode: 'SignupCodeSceneMarvo',
    forgotPassword: 'ForgotPasswordScene',
    marvoLanding: 'MarvoLanding',
    startSceneMarvo: 'StartSceneMarvo',
    loginMarvo: 'MarvoLoginScene',
    signupMarvo: 'SignupSceneMarvo',
    signupDigitalMarvo: 'SignupDigitalMarvo',
    signupCodeMarvo: 'SignupCodeSceneMarvo',
    forgotPasswordMarvo: 'ForgotPasswordSceneMarvo',
  },
});
