/*
 * Registers the chat agent as one feature, with its routes, its situations and two controls over
 * threads.
 */
import { defineFeature } from '../../core/feature';
import { addAgentRoutes } from './routes';
import { situations } from './situations';
import { cutStreams, dropThreads } from './threads';

export const agent = defineFeature({
  routes: addAgentRoutes,
  situations,
  controls: { cutAgentStreams: cutStreams, dropAgentThreads: dropThreads },
});
