import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';

moduleManager.defineModule('fundingSdk', () => ({ featureFlags: flags }));
