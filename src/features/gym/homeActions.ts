/*
 * Builds the lists of buttons for the home pages, chosen by edition and configuration. Each list
 * comes from a function, so texts and settings are read when a page asks for them and not when the
 * module loads. Booking a class first looks for the member's credentials and then leads either to
 * the booking or, after a question, to the gym connection.
 */
import { config } from '@/config/config';
import { OSTAVO, SORVIK, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { AppNavigation, pageOnTop } from '@/navigation/AppNavigation';
import { openStore } from '@/navigation/openStore';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { readyBrpAccess } from '@/store/booking/brp/credentials';
import { confirm } from '@/store/dialogs';
import type { SyncThunk, Thunk } from '@/store/types';

export interface HomeAction {
  text: string;
  run: SyncThunk<unknown>;
}

const openBookingPage = (title: string) => () =>
  ReactNavigationActions.genericWebViewScene({ title, url: config.bookingUrl, hideBack: false });

/** The booking system knows only those who have connected their gym. */
const bookClass = (): Thunk => async (dispatch) => {
  // A sign-out and an update of the app forget the credentials, but the connection still has them.
  const { isOnTop } = pageOnTop();
  const { customerId } = await dispatch(readyBrpAccess());
  // The wait above can be long. A member who has gone to another page meanwhile gets neither the
  // booking nor the question on top of it.
  if (!isOnTop()) return;
  if (customerId) return ReactNavigationActions.brp_booking_start();
  const [title, text] = [
    strings('home.profile.connect_to_gym_title'),
    strings('home.profile.connect_to_gym_booking_text'),
  ];
  // A declined question does nothing more, and the member stays where they are.
  if (await confirm(title, text, { yes: strings('connect') }))
    ReactNavigationActions.gym_connection({ gymId: config.gymId });
};

/**
 * Gives an empty list when bookings are off, so that spreading it adds no button.
 */
const bookingAction = (run: HomeAction['run']): HomeAction[] =>
  config.enableGymBookings ? [{ text: strings('gym.book_button'), run }] : [];

/** What the buttons over the news lead to, besides the classes. */
function editionActions(): HomeAction[] {
  if (isWL(VOLLARO)) {
    const text = strings('home.book_title');
    return [{ text, run: openBookingPage(text) }];
  }
  // One text for two goals: the store in most editions, the training tab in the one that also has
  // recipes.
  const text = strings('shop.goto_training');
  if (!isWL(OSTAVO)) return [{ text, run: openStore }];
  return [
    { text, run: () => AppNavigation.navigateTo('wl_training') },
    {
      text: strings('ostavo.recipes'),
      run: () =>
        ReactNavigationActions.jump('wl_store', {
          screen: 'wl_store_start',
          params: { startCategory: 'knowledge' },
        }),
    },
  ];
}

/**
 * With bookings on, the edition with recipes gets three buttons at home: training, recipes and
 * booking. Only the gym page has an edition that books on a web page instead of asking for
 * credentials.
 */
export const actionsOf = {
  gym: () => bookingAction(isWL(SORVIK) ? openBookingPage(strings('gym.book_button')) : bookClass()),
  home: () => [...editionActions(), ...bookingAction(bookClass())],
};
