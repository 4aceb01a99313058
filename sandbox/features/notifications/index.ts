import { defineFeature } from '../../core/feature';
import { notificationAnswers } from './answers';
import { pushTokensState } from './pushTokens';

export const notifications = defineFeature({
  answers: notificationAnswers,
  routes(server, world) {
    server.get('/sandbox/push-tokens', async () => Object.fromEntries(pushTokensState(world)));
  },
});
