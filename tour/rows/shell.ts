/*
 * Lists rows for states around the app's ordinary screens: a feature that needs an account, failed
 * loads, caught errors, updating and casting. The first row opens a route as a visitor who put off
 * logging in. The others give a function that imports the page module when called and resolves to
 * one component from it.
 */
import type { TourRow } from '../types';

export const shell: TourRow[] = [
  {
    name: 'login-required',
    edition: 'pelno',
    who: 'loginLater',
    route: 'trainingStart',
    shows: 'This feature requires an account.',
  },
  {
    name: 'load-failed',
    edition: 'sorvik',
    // `then` picks the named export, so the promise resolves to the component itself and not to
    // the module object.
    component: () => import('../pages/ShellPages').then((m) => m.LoadFailedPage),
    shows: 'This page did not load',
  },
  {
    name: 'screen-threw',
    edition: 'pelno',
    component: () => import('../pages/ShellPages').then((m) => m.ScreenThrewPage),
    shows: 'Something went wrong on this page',
  },
  {
    name: 'error-catcher',
    edition: 'pelno',
    component: () => import('../pages/ShellPages').then((m) => m.ErrorPage),
    shows: 'Oh no!',
  },
  {
    name: 'throwing-app',
    edition: 'pelno',
    component: () => import('../pages/ShellPages').then((m) => m.ThrowingPage),
    shows: 'Break the app',
  },
  {
    name: 'updating',
    edition: 'brekko',
    component: () => import('../pages/ShellPages').then((m) => m.UpdatingPage),
    shows: 'Updating 42%',
  },
  {
    name: 'casting',
    edition: 'pelno',
    component: () => import('../pages/ShellPages').then((m) => m.CastingPage),
    shows: 'Casting',
  },
];
