/*
 * Loaded on demand by the feature, keyed by its route name.
 */
import { CreatePasscode } from './CreatePasscode';

export const screens = { CreatePasscode };
