import { type ChunkWaitProps, type DeferredComponent, deferComponent } from '@frontend/app-core';
import type { ComponentType } from 'react';
import { RouteWait } from './routePlaceholders';

const ScreenWait = (wait: ChunkWaitProps) => <RouteWait {...wait} kind="screen" />;

/** A heavy screen, or variant of one, that is fetched apart from its feature's: it waits and fails as a route does. */
export const deferScreen = <Module, Props extends object>(
  importModule: () => Promise<Module>,
  select: (module: Module) => ComponentType<Props>,
): DeferredComponent<Props> => deferComponent(importModule, select, ScreenWait);
