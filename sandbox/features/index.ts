/*
 * Joins the answers of the imported features into one flat list, and maps the paths of the two
 * channel sockets to their handlers. It holds no logic or state of its own. Features built with
 * defineFeature, such as ipos and identityService, aren't gathered here, as they carry their own
 * answers or routes.
 */
import type { SocketHandler } from '../core/sockets';
import { accountAnswers } from './account';
import { bundleAnswers } from './bundles';
import { creditCardAnswers } from './creditCards';
import { feedAnswers } from './feed';
import { loanAnswers } from './loans';
import { alertAnswers } from './market/alerts';
import { marketAnswers } from './market/answers';
import { equityAnswers } from './market/equities';
import { metaAnswers } from './meta';
import { notificationAnswers } from './notifications';
import { portfolioAnswers } from './portfolio/answers';
import { preferenceAnswers } from './preferences';
import { referralAnswers } from './referrals';
import { reportAnswers } from './reports';
import { rewardAnswers } from './rewards';
import { deviceApprovalAnswers } from './signIn/deviceApproval';
import { recoveryAnswers } from './signIn/recovery';
import { secondFactorAnswers } from './signIn/secondFactor';
import { sessionAnswers } from './signIn/session';
import { socketAnswers } from './sockets/answers';
import { PRIVATE_CHANNELS, PUBLIC_CHANNELS } from './sockets/channels';
import { serveChannels } from './sockets/serveChannels';
import { supportAnswers } from './support';
import { tradeAnswers } from './trade/answers';

/**
 * Each import is itself an array, so a new one has to be spread like the others; without the dots
 * it would become a single nested element.
 */
export const answers = [
  ...sessionAnswers,
  ...secondFactorAnswers,
  ...deviceApprovalAnswers,
  ...recoveryAnswers,
  ...accountAnswers,
  ...preferenceAnswers,
  ...metaAnswers,
  ...marketAnswers,
  ...equityAnswers,
  ...alertAnswers,
  ...bundleAnswers,
  ...portfolioAnswers,
  ...reportAnswers,
  ...tradeAnswers,
  ...creditCardAnswers,
  ...referralAnswers,
  ...rewardAnswers,
  ...loanAnswers,
  ...feedAnswers,
  ...notificationAnswers,
  ...supportAnswers,
  ...socketAnswers,
];

/**
 * serveChannels runs once for each path, when this module loads, and not for each connection. The
 * two handlers differ only in the channels that they are given.
 */
export const socketHandlers: Record<string, SocketHandler> = {
  '/sockets/public': serveChannels(PUBLIC_CHANNELS),
  '/sockets/private': serveChannels(PRIVATE_CHANNELS),
};
