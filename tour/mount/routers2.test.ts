/*
 * Follows the sign-in through the second half of the editions.
 */
import { followSignIn } from './followSignIn';

followSignIn(2, 2);
