import { type EffectList, moduleManager } from '@frontend/app-core';
import { createReducer } from '@reduxjs/toolkit';

/** The funding flow keeps what a running e-Transfer needs, and the query cache the rest. */
const interacReducer = createReducer({}, () => {});
const interacLanguages = {};

export const interacEffects: EffectList = [];

export const interacModuleConfig = moduleManager.defineModule('interac', () => ({
  reducers: { interac: interacReducer },
  effects: interacEffects,
  translations: interacLanguages,
}));
