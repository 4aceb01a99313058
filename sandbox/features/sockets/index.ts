/*
 * Gives each socket path its own table of channels, beside the feature's ordinary answers, so a
 * channel is found only on a path whose table holds it.
 */
import { defineFeature } from '../../core/feature';
import { socketAnswers } from './answers';
import { EQUITY_CHANNELS, PRIVATE_CHANNELS, PUBLIC_CHANNELS } from './channels';
import { serveChannels } from './serveChannels';

export const sockets = defineFeature({
  answers: socketAnswers,
  sockets: {
    '/sockets/public': serveChannels(PUBLIC_CHANNELS),
    '/sockets/equities': serveChannels(EQUITY_CHANNELS),
    '/sockets/private': serveChannels(PRIVATE_CHANNELS),
  },
});
