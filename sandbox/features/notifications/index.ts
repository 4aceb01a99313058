import { defineFeature } from '../../core/feature';
import { notificationAnswers } from './answers';
import { pushTokensState } from './pushTokens';
import { threadAnswers } from './threads';

export const notifications = defineFeature({
  answers: [...notificationAnswers, ...threadAnswers],
  routes(server, world) {
    server.get('/sandbox/push-tokens', async () => Object.fromEntries(pushTokensState(world)));
  },
});
