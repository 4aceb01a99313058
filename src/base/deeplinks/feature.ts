/*
 * Registers the links that begin with `web`, along with the effects that wait for links and open
 * them.
 */
import { handleExternalDeeplinkUrl } from '@frontend/linking';
import { defineFeature } from '../registry';
import { linkEffects } from './linkEffects';

export const feature = defineFeature({
  links: {
    // "vorlan://web/support.vorlan.example/articles/1" is a page of ours, outside the app.
    web: {
      route: 'HomeTabs',
      open({ segments, query }) {
        // Segments arrive decoded, so "a b" has to become "a%20b" again.
        const address = segments.map(encodeURIComponent).join('/');
        const search = String(query);
        return handleExternalDeeplinkUrl(address + (search && `?${search}`));
      },
    },
  },
  effects: { linkEffects },
});
