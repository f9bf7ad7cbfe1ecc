import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const signIn = area({
  screens: {
    StartScene: notBuilt('StartScene'),
    LoginScene: notBuilt('LoginScene'),
    LoginSceneBrekko: notBuilt('LoginSceneBrekko'),
    SignupScene: notBuilt('SignupScene'),
    SignupCodeScene: notBuilt('SignupCodeScene'),
    ForgotPasswordScene: notBuilt('ForgotPasswordScene'),
    MarvoLanding: notBuilt('MarvoLanding'),
    StartSceneMarvo: notBuilt('StartSceneMarvo'),
    MarvoLoginScene: notBuilt('MarvoLoginScene'),
    SignupSceneMarvo: notBuilt('SignupSceneMarvo'),
    SignupDigitalMarvo: notBuilt('SignupDigitalMarvo'),
    SignupCodeSceneMarvo: notBuilt('SignupCodeSceneMarvo'),
    ForgotPasswordSceneMarvo: notBuilt('ForgotPasswordSceneMarvo'),
  },
  routes: {
    start: 'StartScene',
    login: 'LoginScene',
    signup: 'SignupScene',
    signupCode: 'SignupCodeScene',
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
