import { defineFlags } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({ socialSignInEnabled: { defaultValue: false, demo: true } });
