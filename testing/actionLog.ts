import { type Effect, moduleManager } from '@frontend/app-core';
import type { UnknownAction } from '@reduxjs/toolkit';
import { ignoreElements, tap } from 'rxjs';

/** Every action of the app's store, if this file is loaded before the store is. */
export const actionLog: UnknownAction[] = [];

const record$: Effect = (action$) =>
  action$.pipe(
    tap((action) => actionLog.push(action)),
    ignoreElements(),
  );

moduleManager.defineModule('actionLog', () => ({ effects: [record$] }));
