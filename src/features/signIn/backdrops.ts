/*
 * Tells a sign-in screen which picture it stands on, whether that is veiled, and how its fields
 * are drawn in the running edition. The table holds only the exceptions, so an edition that it
 * does not name gets `splash_bg` without a veil.
 */
import { type Brand, FENDRA, KOVANTA, PELNO, QN, TELMARK, ZENVIK } from '@/config/brands';
import { isWL } from '@/config/isWL';

type Differences = Partial<Record<'flat' | 'loginPicture' | 'veiled', Brand[]>>;

/** The editions whose screen does not simply stand on `splash_bg`. */
const differences = {
  start: { flat: [PELNO], loginPicture: [ZENVIK] },
  login: { flat: [PELNO, QN], loginPicture: [FENDRA, ZENVIK], veiled: [FENDRA] },
  signup: { flat: [PELNO], loginPicture: [ZENVIK] },
  forgotPassword: { loginPicture: [FENDRA], veiled: [FENDRA] },
} satisfies Record<string, Differences>;

export type BackdropScreen = keyof typeof differences;

export function backdropOf(screen: BackdropScreen) {
  // The entries do not all have the same keys; a list that is left out counts as empty and matches
  // no edition.
  const { flat = [], loginPicture = [], veiled = [] }: Differences = differences[screen];
  const picture = loginPicture.some(isWL) ? 'login_bg' : 'splash_bg';
  // `flat` wins over either picture: at QN the login screen gets undefined, not `splash_bg`.
  return { picture: flat.some(isWL) ? undefined : picture, veiled: veiled.some(isWL) } as const;
}

/** How the fields are drawn on a screen's backdrop. */
export function fieldLookOf(screen: BackdropScreen) {
  // At Fendra the signup screen is the exception: its fields are dark and keep their own text
  // style.
  const chainLook = isWL(FENDRA) && screen !== 'signup';
  return {
    dark: !(chainLook || isWL(KOVANTA) || isWL(TELMARK)),
    errorColor: 'white',
    textStyle: chainLook ? ({ textAlign: 'left', paddingLeft: 16 } as const) : undefined,
  };
}
