/*
 * Declares the blank screen and the one that asks for a login, each with one route and no onward
 * moves.
 */
import { area } from './area';

export const shell = area({
  screens: {
    LoginRequiredScene: () => import('@/features/shell/screens/LoginRequiredScene').then((m) => m.LoginRequiredScene),
    Blank: () => import('@/features/shell/screens/Blank').then((m) => m.Blank),
  },
  routes: {
    login_required: 'LoginRequiredScene',
    blank: 'Blank',
  },
});
