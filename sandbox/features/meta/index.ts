/*
 * Serves the list of service components: the app, with its status from the world's system status,
 * followed by what the funding feature reports for the same world.
 */
import { defineFeature } from '../../core/feature';
import { systemStatus } from '../../core/systemStatus';
import { fundingComponentsOf } from '../funding/networkStatus';
import { metaAnswers } from './answers';

export const meta = defineFeature({
  answers: metaAnswers,
  routes(server, world) {
    server.get('/api/v2/components.json', async () => ({
      components: [
        { id: 'app', name: 'Vorlan App', status: systemStatus(world).app },
        ...fundingComponentsOf(world),
      ],
    }));
  },
});
