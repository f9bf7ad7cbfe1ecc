/*
 * Follows the sign-in through the first half of the editions.
 */
import { followSignIn } from './followSignIn';

followSignIn(1, 2);
