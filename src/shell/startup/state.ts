import './modules';
import { startTexts } from '@frontend/monorepo-intl-legacy';
import { store } from '../../base/store';

// What the first screen waits for: the stored state and the texts. A browser has both in the same
// moment, so that it draws nothing before that screen.
startTexts(store);
