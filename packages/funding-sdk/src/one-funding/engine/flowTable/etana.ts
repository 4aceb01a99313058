import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/Etana');

const CONNECT = 'deposit.fiat.etanaConnect';
const CUSTODY = 'deposit.fiat.etanaCustody';

/**
 * A custodian. Whom its risk assessment accepts gets an account there, and then sends and receives
 * as by any bank transfer; who has funds in its custody releases them on its own site.
 */
export const etana = {
  takes: [
    { when: 'isSDKListItemForEtanaConnect', to: `${CONNECT}.start` },
    { when: 'isSDKListItemForEtanaConnect', to: 'withdrawal.fiat.standard.start' },
    {
      when: { type: 'isSDKListItemForFlow', params: 'EtanaCustodyDeposit' },
      to: `${CUSTODY}.confirmation`,
    },
  ],
  screens: {
    FiatDepositEtanaConnectRiskAssessmentCheck: {
      state: `${CONNECT}.riskAssessmentCheck`,
      hook: async () => (await screens()).useFiatDepositEtanaConnectRiskAssessmentCheckScreen,
      isPassing: true,
      on: { NEXT: 'deposit.fiat.standard.activated', METHOD_UNAVAILABLE: 'unavailable' },
    },
    FiatDepositEtanaConnectUnavailable: {
      state: `${CONNECT}.unavailable`,
      hook: async () => (await screens()).useFiatDepositEtanaConnectUnavailableScreen,
      isPassing: true,
    },
    FiatDepositEtanaCustodyConfirmation: {
      state: `${CUSTODY}.confirmation`,
      hook: async () => (await screens()).useFiatDepositEtanaCustodyConfirmationScreen,
      on: ON_ARRIVAL,
    },
  },
  states: {
    [`${CONNECT}.start`]: {
      always: [
        { when: 'isMethodNeedsActivation', to: 'riskAssessmentCheck' },
        'deposit.fiat.standard.activated',
      ],
    },
  },
} satisfies Road;
