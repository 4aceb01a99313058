import { defineFeature } from '../../core/feature';
import { activationAnswers } from './activation';
import {
  addAddressConfirmationPage,
  addressChangeAnswers,
  addressControls,
} from './addressChanges';
import { depositAddressAnswers } from './depositAddresses';
import { feeAnswers, feeControls } from './fees';
import { holdAnswers } from './holds';
import { limitAnswers } from './limits';
import { methodAnswers } from './methodRecords';
import { networkStatusControls } from './networkStatus';
import { organizationAnswers } from './organization';
import { savedAddressAnswers } from './savedAddresses';
import { situations } from './situations';
import { statusAnswers } from './statuses';
import { transferAnswers } from './transfers';
import { travelRuleAnswers } from './travelRule';
import { walletProofAnswers, walletProofControls } from './walletProofs';
import { withdrawalAnswers } from './withdrawals';

export const funding = defineFeature({
  answers: [
    ...activationAnswers,
    ...addressChangeAnswers,
    ...depositAddressAnswers,
    ...feeAnswers,
    ...holdAnswers,
    ...limitAnswers,
    ...methodAnswers,
    ...organizationAnswers,
    ...savedAddressAnswers,
    ...statusAnswers,
    ...transferAnswers,
    ...travelRuleAnswers,
    ...walletProofAnswers,
    ...withdrawalAnswers,
  ],
  controls: {
    ...addressControls,
    ...walletProofControls,
    ...feeControls,
    ...networkStatusControls,
  },
  routes: addAddressConfirmationPage,
  situations,
});
