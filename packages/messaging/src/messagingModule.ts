import { moduleManager } from '@frontend/app-core';
import { messagingReducer } from './dismissals';
import { messagingLanguages } from './lang';

moduleManager.defineModule('messaging', () => ({
  reducers: { messaging: messagingReducer },
  effects: [],
  translations: messagingLanguages,
}));
