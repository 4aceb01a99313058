/*
 * Gathers the screens under their route names, for feature.ts to load.
 */
import { LearnTheBasics } from './LearnTheBasics';
import { MarginInfoSheet } from './MarginInfoSheet';

export const screens = { LearnTheBasics, MarginInfoSheet };
