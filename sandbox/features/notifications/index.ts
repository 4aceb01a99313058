/*
 * Joins the push token and thread answers into one feature, with a control that adds a
 * notification by hand and two plain routes that read the state.
 */
import { defineFeature } from '../../core/feature';
import { notificationAnswers } from './answers';
import { pushTokensState } from './pushTokens';
import { campaignsOf } from './seeds';
import { addNotification, type Message } from './store';
import { threadAnswers } from './threads';

export const notifications = defineFeature({
  answers: [...notificationAnswers, ...threadAnswers],
  controls: {
    // Fields given by the caller replace the defaults, so an e-mail address alone is enough.
    notify: (world, { email, ...message }: Partial<Message> & { email: string }) =>
      addNotification(world, email, {
        scope: 'global',
        title: 'News',
        body: 'Something has happened.',
        data: {},
        ...message,
      }),
  },
  routes(server, world) {
    server.get('/sandbox/campaigns', async () => campaignsOf(world));
    server.get('/sandbox/push-tokens', async () => Object.fromEntries(pushTokensState(world)));
  },
});
