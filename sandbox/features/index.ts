import type { SocketHandler } from '../core/sockets';
import { accountAnswers } from './account';
import { creditCardAnswers } from './creditCards';
import { marketAnswers } from './market/answers';
import { equityAnswers } from './market/equities';
import { metaAnswers } from './meta';
import { portfolioAnswers } from './portfolio/answers';
import { preferenceAnswers } from './preferences';
import { referralAnswers } from './referrals';
import { reportAnswers } from './reports';
import { deviceApprovalAnswers } from './signIn/deviceApproval';
import { recoveryAnswers } from './signIn/recovery';
import { secondFactorAnswers } from './signIn/secondFactor';
import { sessionAnswers } from './signIn/session';
import { socketAnswers } from './sockets/answers';
import { PRIVATE_CHANNELS, PUBLIC_CHANNELS } from './sockets/channels';
import { serveChannels } from './sockets/serveChannels';
import { tradeAnswers } from './trade/answers';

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
  ...portfolioAnswers,
  ...reportAnswers,
  ...tradeAnswers,
  ...creditCardAnswers,
  ...referralAnswers,
  ...socketAnswers,
];

export const socketHandlers: Record<string, SocketHandler> = {
  '/sockets/public': serveChannels(PUBLIC_CHANNELS),
  '/sockets/private': serveChannels(PRIVATE_CHANNELS),
};
