/*
 * Registers the two education routes, open to everybody, and a link name for each; the screens
 * load through a dynamic import.
 */
import { defineFeature, modal, sheet } from '../../base/registry';

const PUBLIC = { access: 'everybody' } as const;

export const routes = {
  root: { LearnTheBasics: modal(PUBLIC), MarginInfoSheet: sheet(PUBLIC) },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { learn: { route: 'LearnTheBasics' }, margin: { route: 'MarginInfoSheet' } },
});
