/** What a customer does next, or what the backend does meanwhile. */
export type Move =
  /** Presses what reads so. */
  | string
  /** Waits for a text. */
  | RegExp
  /** Types into the fields of these names. */
  | { fill: Record<string, string> }
  /** Ticks every box of the screen. */
  | 'TICK ALL'
  /** Answers the step for the camera or the website, or ends its wait. */
  | 'SEND DOCUMENTS'
  | 'PASS'
  | 'REJECT'
  | 'A DAY PASSES';

/** How a road ends: the flow is completed, left undone, or the customer is signed out. */
type End = 'completed' | 'due' | 'signed out';

/**
 * The backend is put in `situation` before the app opens `flowName`; then the moves run in order.
 * One situation may stand in several roads with different ends, as 'franceTerms' does.
 */
type Road = [situation: string, flowName: string, end: End, ...moves: Move[]];

/**
 * Texts given as strings must match the whole text on the screen, so a reworded button breaks the
 * roads that press it.
 */
const AGREE = 'Agree and continue';
/**
 * Many screens share this text, so a RegExp often stands before it to wait until the right screen
 * is there.
 */
const NEXT = 'Continue';
/**
 * A list of moves, to be spread into a road. It suits screens whose boxes must be ticked before
 * going on; 'bermudaTerms' first presses NEXT without them and meets /This is required/.
 */
const TICK = ['TICK ALL', NEXT];
/**
 * Only types the number; a road adds NEXT to send it.
 */
const SSN = { fill: { 'Social Security number': '123-45-6789' } };
/**
 * The wait in the middle makes sure that the app shows the review before the backend ends it with
 * 'PASS'.
 */
const DOCUMENTS = ['SEND DOCUMENTS', /under review/, 'PASS'];

/**
 * `percent` decides whether the answers fit an everyday investor: '5' and '9.5' lead on to the
 * risk statements, while '10' is stopped and the road has to start over.
 */
const everyday = (percent: string): Move[] => [
  'Everyday investor',
  NEXT,
  {
    fill: {
      'Past 12 months (%)': '2',
      'Net assets (£)': '40000',
      'Next 12 months (%)': percent,
      'Expected net assets (£)': '45000',
    },
  },
  NEXT,
];
/**
 * Choosing `source` brings up the question about its amount, so `question` is awaited before the
 * field is filled.
 */
const wealthy = (source: string, question: RegExp, amount: string): Move[] => [
  'High-net-worth investor',
  NEXT,
  source,
  question,
  { fill: { 'Amount (£)': amount } },
  NEXT,
];
/**
 * '90000' is stopped at /as a high-net-worth investor/, while '100000', the very amount named in
 * the answer, goes on to the statements.
 */
const byIncome = (amount: string) =>
  wealthy('An income of £100,000 or more', /What was your income/, amount);
/**
 * The road that uses it gives '300000', which is over the £250,000 named in the answer.
 */
const byAssets = (amount: string) =>
  wealthy('Net assets of £250,000 or more', /What were your net assets/, amount);
/**
 * Follows an accepted investor category and comes before the test. The RegExp waits for the
 * confirmation, and 'I understand' then leaves it.
 */
const UK_STATEMENTS = [
  'I accept',
  'I have read these risks.',
  /You’ve confirmed that you have read/,
  'I understand',
];
/**
 * Only the first answer varies. 'All of it' passes; 'Half at most' gives 2 of 3 correct, so the
 * two fixed answers are the right ones. A second failure locks the test until a day passes.
 */
const ukTest = (mostToLose: string) => [mostToLose, 'Nobody', 'No, that depends on demand', NEXT];
/**
 * Waits for the result before the second NEXT, as the test's own button reads the same.
 */
const UK_PASS = [...ukTest('All of it'), /Assessment done/, NEXT];
/**
 * Stops at the question without answering it, because the roads part here: 'Yes, continue'
 * completes the flow and 'No, sign out' ends the session. The reassessment roads finish without
 * this wait.
 */
const UK_COOL_OFF = [/24-hour cooling-off period/, 'A DAY PASSES', /Do you still want to continue/];

/**
 * Matches a whole text made of one word, a day of one or two digits, a comma and a four-digit
 * year. Being a RegExp, it is waited for and not pressed, so the road holds for whatever day is
 * shown.
 */
const MIFID_DATE = /^\w+ \d{1,2}, \d{4}$/;
/**
 * For a customer taxed where they live. The 'mifidDerivatives' road answers 'In the United States'
 * instead, so it spells out its own steps, with a reason and an SSN.
 */
const MIFID_TAX = ['Where I live', NEXT, /Certify your tax details/, MIFID_DATE, ...TICK];
/**
 * Ends where the knowledge question begins; each road adds its own answer next.
 */
const MIFID_RETAIL = [...MIFID_TAX, 'Retail client', NEXT];
/**
 * Comes after a wrong answer such as 'Only gains'. A road that stops here ends 'due'; once 'A DAY
 * PASSES', the question can be answered again.
 */
const MIFID_LOCK = [NEXT, /in less than 24 hours/];
/**
 * Comes after the right answer, 'Gains and losses', and accepts the terms that complete the flow.
 */
const MIFID_TERMS = [NEXT, /Terms for retail clients/, ...TICK];

/**
 * Cannot use TICK, since the button after the boxes has a text of its own.
 */
const EQUITIES_TERMS = [/Review the agreements/, 'TICK ALL', 'Agree and open account'];
/**
 * Left ticked, it leads to the request for a letter from the firm; 'None of these apply' pressed
 * after it avoids that.
 */
const BROKER = 'Work for a broker, an exchange or FINRA';
/**
 * Not enough alone: the road is told /don’t qualify yet/, and a day later gets on by adding the
 * portfolio answer.
 */
const CAREER = 'I’ve worked in finance for at least a year';

/** Between them, they pass every local layout and modal. */
export const VERIFICATION_ROADS: Road[] = [
  [
    'stakingRisk',
    'acknowledge_staking_risk',
    'due',
    /Before you stake/,
    'Decline',
    /Staking stays off/,
  ],
  [
    'stakingRiskUs',
    'acknowledge_staking_risk_us',
    'completed',
    /FDIC/,
    'Decline',
    'Read the risks again',
    'I accept the risks',
  ],
  ['usTerms', 'us_terms_of_service', 'completed', AGREE],
  ['europeTerms', 'europe_terms_of_service', 'completed', AGREE],
  ['globalTerms', 'global_terms_of_service', 'completed', AGREE],
  ['canadaTerms', 'terms_of_service', 'completed', ...TICK],
  ['bermudaTerms', 'bermuda_terms_of_service', 'completed', NEXT, /This is required/, ...TICK],
  ['bermudaNewUserTerms', 'bermuda_terms_of_service_new_user', 'completed', ...TICK],
  ['franceTerms', 'bcm_terms_of_service', 'completed', 'Review the terms', AGREE],
  ['franceTerms', 'bcm_terms_of_service', 'signed out', 'Sign out'],
  ['franceVasp', 'france_pl_bcm_remediation', 'completed', NEXT, AGREE],
  [
    'bcmTermsPolicy',
    'nl_be_bcm_migration_tos_policy',
    'completed',
    'Review the terms',
    /moving to BCM/,
    AGREE,
  ],

  ['tarselTerms', 'tarsel_terms_of_service', 'completed', 'Review the terms', ...TICK],
  ['bixoTerms', 'tarsel_new_tos_bixo_consumer', 'completed', ...TICK],
  [
    'tarselExpired',
    'tarsel_remediation',
    'completed',
    'Start again',
    /Have your ID ready. It/,
    NEXT,
    ...TICK,
    /checking your details/,
    'PASS',
  ],
  ['tarselFailure', 'tarsel_terminal_failure', 'due', 'I understand'],
  ['tarselDerivativesProof', 'tarsel_derivatives_remediation', 'due', /Start verification/],
  [
    'tarselDerivatives',
    'tarsel_derivatives_application',
    'due',
    /Start verification/,
    'PASS',
    /Learn about derivatives/,
  ],

  [
    'ukNewInvestor',
    'uk_finprom_onboarding',
    'completed',
    ...everyday('5'),
    ...UK_STATEMENTS,
    ...UK_PASS,
    ...UK_COOL_OFF,
    'Yes, continue',
  ],
  [
    'ukNewInvestor',
    'uk_finprom_onboarding',
    'signed out',
    ...byAssets('300000'),
    ...UK_STATEMENTS,
    ...UK_PASS,
    ...UK_COOL_OFF,
    'No, sign out',
  ],
  ['ukNewInvestor', 'uk_finprom_onboarding', 'signed out', 'Neither of these', NEXT, 'Sign out'],
  [
    'ukReassessment',
    'uk_finprom_remediation',
    'completed',
    ...everyday('10'),
    /as an everyday investor/,
    'Start over',
    ...byIncome('90000'),
    /as a high-net-worth investor/,
    'Start over',
    ...byIncome('100000'),
    ...UK_STATEMENTS,
    ...UK_PASS,
  ],
  [
    'ukReassessment',
    'uk_finprom_remediation',
    'completed',
    ...everyday('9.5'),
    ...UK_STATEMENTS,
    ...ukTest('Half at most'),
    /2 of 3 correct/,
    NEXT,
    ...ukTest('Half at most'),
    /in less than 24 hours/,
    'A DAY PASSES',
    ...UK_PASS,
  ],

  [
    'identityRecheck',
    'pvi_remediation',
    'completed',
    'Yes',
    NEXT,
    SSN,
    NEXT,
    'Get started',
    ...DOCUMENTS,
  ],
  ['profileQuestions', 'post_t2', 'completed', NEXT, SSN, 'Finance', NEXT],
  ['ssnMismatch', 'usa_gather_verified_ssn', 'completed', NEXT, SSN, NEXT],
  [
    'missingDocuments',
    'eu_row_intermediate_remediation',
    'completed',
    'Finish verifying',
    ...DOCUMENTS,
  ],
  [
    'plaidAutofill',
    'pii_with_plaid',
    'completed',
    'Continue with Plaid',
    { fill: { 'Phone number': '+1 555 010 0199' } },
    NEXT,
    'Succeed',
  ],
  ['verifiedWithoutDocuments', 'ndv_acknowledgement_us', 'completed', 'Get higher limits'],
  ['verifiedWithoutDocumentsInCanada', 'ndv_acknowledgement_ca', 'completed', 'Deposit'],
  [
    'starterLimitsReached',
    'ndv_get_higher_limits_remediation',
    'completed',
    'Add my ID',
    ...DOCUMENTS,
  ],
  ['addressByLocation', 'gps_location', 'completed', 'Share my location'],
  [
    'italianIdentifier',
    'italy_vasp_remediation',
    'completed',
    NEXT,
    /Codice fiscale/,
    { fill: { Number: 'RSSMRA85T10A562S' } },
    NEXT,
  ],
  [
    'spanishIdentifier',
    'valmere_mifid_holdex_client_id_collection_remediation',
    'completed',
    'I don’t have a NIF',
    NEXT,
    /Passport number/,
    { fill: { Number: 'PAB123456' } },
    NEXT,
  ],

  [
    'bcmMigration',
    'nl_be_bcm_migration_remediation',
    'completed',
    'Yes, share my details',
    NEXT,
    AGREE,
    'PASS',
  ],
  [
    'italySpainDocuments',
    'pil_italy_spain_intermediate_remediation',
    'completed',
    'Get started',
    ...DOCUMENTS,
  ],
  ['vintorOffboarding', 'vintor_offboard_withdrawal', 'due', 'I understand'],
  [
    'muvtTransfer',
    'nesvar_muvt_transfer',
    'completed',
    'Send my answer',
    'TICK ALL',
    'Send my answer',
    /Confirm your move/,
    'TICK ALL',
    'Move my account',
  ],

  // The ticked affiliation is not sent, so no letter is asked for.
  [
    'noStockAccount',
    'equities_onboarding',
    'completed',
    BROKER,
    'None of these apply',
    'No',
    NEXT,
    ...EQUITIES_TERMS,
  ],
  [
    'noStockAccount',
    'equities_onboarding',
    'due',
    BROKER,
    NEXT,
    'No',
    'Add',
    { fill: { 'First name': 'Sam', 'Last name': 'Moss' } },
    NEXT,
    /A letter from the firm/,
    'SEND DOCUMENTS',
    /Confirm your identity/,
    NEXT,
    'SEND DOCUMENTS',
    ...EQUITIES_TERMS,
    /application is in review/,
    'REJECT',
    /can’t offer you stocks/,
    'Done',
  ],

  [
    'mifidDerivatives',
    'valmere_mifid_derivatives',
    'completed',
    'In the United States',
    NEXT,
    'Another reason',
    { fill: { 'Your reason': 'I teach there each spring' } },
    NEXT,
    SSN,
    NEXT,
    ...TICK,
    'Professional client',
    NEXT,
    /reviewing your request/,
    'REJECT',
    'Only gains',
    ...MIFID_LOCK,
    'A DAY PASSES',
    'Gains and losses',
    ...MIFID_TERMS,
  ],
  ['mifidMargin', 'valmere_mifid_margin', 'due', ...MIFID_RETAIL, 'Only gains', ...MIFID_LOCK],
  [
    'mifidOptInRewards',
    'valmere_mifid_opt_in_rewards',
    'due',
    ...MIFID_RETAIL,
    'Yes, like a bank deposit',
    ...MIFID_LOCK,
  ],
  [
    'mifidTokenizedStocks',
    'valmere_mifid_unified_equities',
    'due',
    ...MIFID_RETAIL,
    'The share, with its vote',
    ...MIFID_LOCK,
  ],

  [
    'ukDerivatives',
    'uk_derivatives_individual',
    'completed',
    CAREER,
    NEXT,
    /don’t qualify yet/,
    'A DAY PASSES',
    CAREER,
    'My portfolio is worth over €500,000',
    NEXT,
    /Become a professional client/,
    ...TICK,
    'SEND DOCUMENTS',
    /Documents received/,
    'REJECT',
    /couldn’t confirm that you qualify/,
    'A DAY PASSES',
    'SEND DOCUMENTS',
    /Documents received/,
    'PASS',
  ],
];
