/*
 * Gathers both screens under their route names for the feature's import.
 */
import { OnboardingSalesQuestions } from './OnboardingSalesQuestions';
import { OnboardingWatchList } from './OnboardingWatchList';

export const screens = { OnboardingSalesQuestions, OnboardingWatchList };
