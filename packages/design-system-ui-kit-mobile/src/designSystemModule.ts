import { moduleManager } from '@frontend/app-core';
import { kitLanguages } from './kitTexts/languages';

moduleManager.defineModule('designSystem', () => ({ translations: kitLanguages }));
