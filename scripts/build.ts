/*
 * Makes the web build as a command of its own.
 */
import { buildWeb } from './support/webBuild';

buildWeb();
