/*
 * Describes the saves made before a member is signed in: signing in, signing up, asking for a new
 * password and sending a member code. What was typed must still be there after a failure.
 */
import type { AreaSoak } from '../area';

/**
 * Used for the sign-up only; the other forms type a different address.
 */
const EMAIL = 'tove@example.com';
/**
 * The sign-up types it into both password fields, so that they agree, and `keeps` looks for the
 * same value.
 */
const PASSWORD = 'demo-password';

export const signIn: AreaSoak = {
  saves: [
    {
      name: 'a sign-in',
      entry: 'login',
      steps: [['E-mail', 'demo@example.com'], ['Password', PASSWORD], /^I approve/],
      send: ['Log In'],
      request: 'POST v3/oauth/token',
      keeps: ['demo@example.com', PASSWORD],
      done: { leaves: 'login' },
    },
    {
      name: 'a sign-up',
      entry: 'signup',
      steps: [
        ['E-mail', EMAIL],
        ['Password', PASSWORD],
        ['Confirm Password', PASSWORD],
      ],
      send: ['Sign Up'],
      request: 'POST v3/user/register',
      keeps: [EMAIL, PASSWORD],
      done: { leaves: 'signup' },
    },
    {
      name: 'a forgotten password',
      entry: 'forgot-password',
      steps: [['E-mail', 'demo@example.com']],
      send: ['Send'],
      request: 'POST v3/user/requestnewpassword',
      isCommand: true,
      keeps: ['demo@example.com'],
      done: { shows: 'We have sent you an e-mail' },
    },
    {
      name: "Marvo's member code",
      entry: 'marvo-member-code',
      steps: [['Code', 'MEMBER1']],
      send: ['Send'],
      request: 'POST v3/marvo/user/code',
      isCommand: true,
      keeps: ['MEMBER1'],
      done: { leaves: 'signupCodeMarvo' },
    },
  ],
};
