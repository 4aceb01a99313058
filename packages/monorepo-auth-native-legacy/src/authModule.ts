import { moduleManager } from '@frontend/app-core';
import { authEffects } from './authEffects';
import { authenticationEncryptedReducer } from './authenticationEncryptedSlice';
import { authReducer } from './authReducer';

moduleManager.defineModule('auth', () => ({
  reducers: { auth: authReducer, authenticationEncrypted: authenticationEncryptedReducer },
  effects: authEffects,
  firstEffects: authEffects,
}));
