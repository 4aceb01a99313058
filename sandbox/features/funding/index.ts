/*
 * Gathers the parts of funding into the one feature that the sandbox loads. Each module
 * contributes what it has: answers to API calls, controls that change the sandbox's behaviour, or
 * pages with routes of their own. The modules keep their own state and rules, so this is a list of
 * what is wired in and holds no logic. A new module takes effect here once its exports are added
 * to the matching group.
 */
import { defineFeature } from '../../core/feature';
import { activationAnswers } from './activation';
import {
  addAddressConfirmationPage,
  addressChangeAnswers,
  addressControls,
} from './addressChanges';
import { arrivalControls } from './arrivals';
import { addBankLogos } from './bankLogos';
import { depositAddressAnswers } from './depositAddresses';
import { directFundingAnswers } from './directFunding';
import { addEtanaPage } from './etanaPage';
import { feeAnswers, feeControls } from './fees';
import { fxRateAnswers } from './fxRates';
import { holdAnswers } from './holds';
import { interacAnswers } from './interac';
import { latamDepositAnswers, latamDepositControls } from './latamDeposits';
import { lightningRequestAnswers } from './lightningRequests';
import { limitAnswers } from './limits';
import { methodAnswers } from './methodRecords';
import { moneyGramAnswers } from './moneyGram';
import { networkStatusControls } from './networkStatus';
import { organizationAnswers } from './organization';
import { addPaymentPage } from './paymentPage';
import { plaidEUAnswers } from './plaidEU';
import { plaidUSAnswers } from './plaidUS';
import { savedAddressAnswers } from './savedAddresses';
import { situations } from './situations';
import { statusAnswers } from './statuses';
import { transferAnswers } from './transfers';
import { travelRuleAnswers } from './travelRule';
import { walletProofAnswers, walletProofControls } from './walletProofs';
import { walletTransferAnswers } from './walletTransfers';
import { withdrawalAnswers } from './withdrawals';

/**
 * Answers are joined into an array, so two for the same call would both be in it. Controls are
 * merged into one object, where a later control replaces an earlier one of the same name; control
 * names therefore have to be unique across the modules.
 */
export const funding = defineFeature({
  answers: [
    ...activationAnswers,
    ...addressChangeAnswers,
    ...depositAddressAnswers,
    ...directFundingAnswers,
    ...feeAnswers,
    ...fxRateAnswers,
    ...holdAnswers,
    ...latamDepositAnswers,
    ...lightningRequestAnswers,
    ...limitAnswers,
    ...methodAnswers,
    ...moneyGramAnswers,
    ...organizationAnswers,
    ...interacAnswers,
    ...plaidEUAnswers,
    ...plaidUSAnswers,
    ...savedAddressAnswers,
    ...statusAnswers,
    ...transferAnswers,
    ...travelRuleAnswers,
    ...walletProofAnswers,
    ...walletTransferAnswers,
    ...withdrawalAnswers,
  ],
  controls: {
    ...addressControls,
    ...arrivalControls,
    ...walletProofControls,
    ...feeControls,
    ...latamDepositControls,
    ...networkStatusControls,
  },
  // Pages are registered on the server directly, because a browser opens them and they are not
  // calls of the API. Those that read or change customers' data are given the world as well.
  routes(server, world) {
    addAddressConfirmationPage(server, world);
    addBankLogos(server);
    addPaymentPage(server, world);
    addEtanaPage(server, world);
  },
  situations,
});
