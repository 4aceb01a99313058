import { moduleManager } from '@frontend/app-core';
import { kitLanguages } from './lang';

moduleManager.defineModule('designSystem', () => ({ translations: kitLanguages }));
