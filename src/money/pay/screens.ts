/*
 * Gathers the screens that feature.ts imports on demand.
 */
import { MigrateToPayApp } from './MigrateToPayApp';

export const screens = { MigrateToPayApp };
