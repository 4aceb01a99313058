import './config';
import { moduleManager } from '@frontend/app-core';
import { webSocketEffects } from './effects';

// The effects read the settings of the module "webSocket", so they are registered apart from it.
moduleManager.defineModule('webSocketEffects', () => ({ effects: webSocketEffects }));
