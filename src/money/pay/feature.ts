/*
 * Registers the migration panel as a sheet for everybody and imports its screens on demand.
 */
import { defineFeature, sheet } from '../../base/registry';
import { flags } from './flags';

export const routes = {
  root: { MigrateToPayApp: sheet<{ link: string | undefined }>({ access: 'everybody' }) },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
