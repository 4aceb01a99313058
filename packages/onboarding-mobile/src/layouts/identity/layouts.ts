/*
 * Lays out the steps that establish who a customer is: documents, bank data through Plaid, the US
 * tax number, acknowledgements, location and the EU client identifier. Document screens,
 * ssnSection and the small builder functions each serve more than one layout, so an edit to one of
 * them reaches several steps. allDocumentScreens is also spread into a migration layout in another
 * folder.
 */
import { FlowNames, type UiNode } from '@frontend/kyc-flows';
import { SUPPORT_HOST } from '@frontend/linking';
import {
  body,
  button,
  buttons,
  CENTRED,
  countryRow,
  documentScreen,
  externalLink,
  field,
  foot,
  hiddenField,
  illustration,
  inputs,
  keysUnder,
  layout,
  marginGroup,
  NO_CONTINUE,
  nestedField,
  notification,
  picture,
  screen,
  text,
  title,
} from '../uiSchema';
import './texts';

// Documents

const identityScreens = ['Identity', 'IDVerification', 'Residence'].map((name) =>
  documentScreen(name),
);

/**
 * The source of funds comes last and gets an explicit {}. The other three screens go through an
 * arrow function because map would otherwise hand its index to documentScreen as the second
 * argument.
 */
export const allDocumentScreens = [...identityScreens, documentScreen('ProofOfSourceOfFunds', {})];

export const intermediateDocumentsUiSchema = layout(allDocumentScreens);
export const pviRemediationDocsUiSchema = layout(identityScreens);

// Personal data from the customer's bank

export const piiWithPlaidIntro = layout([
  screen(
    {
      validateOnContinue: true,
      showDisabledContinue: true,
      continueTitle: 'kycFlows.Form.pii_with_plaid_intro.continue',
    },
    picture('$image_guyCoins', 'Verify illustration', 300),
    marginGroup(
      title('kycFlows:Form:pii_with_plaid_intro:title', CENTRED),
      text('kycFlows:Form:pii_with_plaid_intro:label', CENTRED),
    ),
    foot(body('kycFlows:Form:pii_with_plaid_intro:disclaimer', { type: 'caption1', ...CENTRED })),
    hiddenField('plaid_started'),
  ),
]);

/**
 * The Plaid component is the only visible part, so with no continue button nothing else on the
 * screen can move the step on.
 */
export const piiWithPlaidKycAutofill = layout([
  screen(
    NO_CONTINUE,
    field('plaid_identity_verification_id', { 'ui:component': 'plaid-idv' }),
    hiddenField('plaid_public_token'),
  ),
]);

export const piiWithPlaidKycAutofillPhone = layout([
  screen({}, marginGroup(title('Phone for Plaid Layer')), inputs(field('phone'))),
]);

// The US tax number

const NO_LABEL = { 'ui:label': '' };

/**
 * The heading already names the number, so the layouts that use this section pass NO_LABEL for
 * ssn. The placeholder is a short key; texts.ts has it under
 * kycFlows.Form.ssn_or_itin.placeholder.
 */
const ssnSection = [
  marginGroup(
    title('kycFlows:Form.ssn_or_itin.title'),
    body('kycFlows:Form.ssn_or_itin.subtitle'),
    text('kycFlows:Form.ssn_or_itin.subtext'),
  ),
  inputs(field('ssn', { placeholder: 'ssn_or_itin.placeholder' })),
];

export const pviRemediationSsnUiSchema = layout([screen({}, ...ssnSection)], { ssn: NO_LABEL });

/**
 * The 'ui:title' setting borrows another name's text: the occupation field is titled with
 * kycFlows.Form.industry.title.
 */
export const pviRemediationSsnOccupationUiSchema = layout(
  [
    screen(
      {},
      ...ssnSection,
      marginGroup(
        title('kycFlows:Form.occupation.title', { spacingTop: 4 }),
        text('kycFlows:Form.occupation.subtitle'),
      ),
      inputs(field('occupation')),
    ),
  ],
  { ssn: NO_LABEL, occupation: { 'ui:title': 'industry' } },
);

/**
 * Asks just whether the customer still lives in the United States; ssnSection and the occupation
 * field are not part of it.
 */
export const pviRemediationSsnOccupationAddressUiSchema = layout(
  [
    screen(
      {},
      marginGroup(title('kycFlows:Form.assert_country_section_valid.label')),
      inputs(field('assert_country_section_valid')),
    ),
  ],
  { assert_country_section_valid: NO_LABEL },
);

const gather = keysUnder('kycFlows.usa_gather_verified_ssn.Form.');

export const usGatherSSN = layout(
  [
    screen(
      {},
      marginGroup(title(gather('Header')), body(gather('Paragraph'))),
      inputs(
        field('ssn'),
        notification({
          tone: 'info',
          direction: 'stacked',
          presentation: 'widget',
          text: gather('Notification'),
          buttonPropsList: [externalLink('contact_support.buttonText', `${SUPPORT_HOST}/`)],
        }),
      ),
    ),
  ],
  { ssn: { 'ui:title': 'ssn_or_itin' } },
);

// Verified without documents, within limits

const ndv = keysUnder('kycFlows.ndv_acknowledgement.Modal.');
const NDV_BUTTON = { size: 'xl', fullWidth: true };

/**
 * The ending selects the texts: '' gives title and paragraph, '_ca' gives title_ca and
 * paragraph_ca. The deposit button is the same for both and submits as well as opening the link,
 * so the screen needs no continue button.
 */
const ndvAcknowledgement = (top: UiNode, ending: string, ...otherButtons: UiNode[]) =>
  layout([
    screen(
      { title: '', ...NO_CONTINUE },
      top,
      marginGroup(title(ndv(`title${ending}`), CENTRED), body(ndv(`paragraph${ending}`), CENTRED)),
      buttons(
        button(ndv('button'), { name: 'submit-and-open-link', linkName: 'FUNDING' }, NDV_BUTTON),
        ...otherButtons,
      ),
      hiddenField('ndv_acknowledged'),
    ),
  ]);

export const ndvAcknowledgementUS = ndvAcknowledgement(
  picture('$image_checkmark_cube', 'Checkmark illustration', 254, 285),
  '',
  button(
    ndv('button2'),
    { name: 'submit-and-open-flow', flowName: FlowNames.NdvGetHigherLimits },
    { ...NDV_BUTTON, emphasis: 'medium', tone: 'primary' },
  ),
);

/**
 * Passes no further button, so depositing is the only action offered, and the '_ca' texts mention
 * no limits.
 */
export const ndvAcknowledgementCA = ndvAcknowledgement(
  illustration('MasterKey', 254, { height: 285, alt: 'Checkmark illustration' }),
  '_ca',
);

export const gpsLocation = layout([
  screen(
    { title: 'Verify you address', ...NO_CONTINUE },
    illustration('$image_gpsLocation', 200),
    marginGroup(
      body('kycFlows.gps_location.Modal.paragraph', CENTRED),
      body('kycFlows.gps_location.Modal.paragraph2', CENTRED),
    ),
    foot(field('gps_location')),
  ),
]);

// The identifier that the EU's crypto rules ask for

const mica = keysUnder('kycFlows.Form.mica_client_identifier.');
const CAPTION = { type: 'heading6' };
/**
 * Names that begin with % have no entry in texts.ts and are passed on as they stand, so they must
 * not go through mica().
 */
const EEA_COUNTRY = '%first_alphabetic_eea_nationality_or_other_mobile';

const optOut = (name: string, label: string) =>
  field(name, { 'ui:component': 'checkbox', type: 'body2', label });

/**
 * Everything sits inside client_identifier, so national_id and passport are nested values, and
 * their titles in texts.ts carry that name in the key. Both titles read just "Number", which
 * leaves it to the caption above the inputs to say which identifier is wanted.
 */
const clientIdentifier = (country: string, caption: string, ...fields: UiNode[]) =>
  layout([
    screen(
      {},
      nestedField('client_identifier', [
        marginGroup(
          title(mica('header'), { type: 'heading4' }),
          body(mica('description')),
          countryRow(text(mica('country'), CAPTION), country),
        ),
        inputs(text(caption, { ...CAPTION, spacingBottom: 2 }), ...fields),
      ]),
    ),
  ]);

export const clientIdentifierNationalIdIntermediatePolicyMica = clientIdentifier(
  '%first_alphabetic_nationality',
  '%first_alphabetic_nationality_id_name',
  field('national_id'),
  optOut('no_national_id', '%first_alphabetic_nationality_id_description'),
);

/**
 * Offers no opt-out checkbox, unlike the layouts before and after it, so the number can't be
 * declared missing here.
 */
export const micaClientIdentifierNationalIdRequiredIntermediate = clientIdentifier(
  EEA_COUNTRY,
  '%first_alphabetic_eea_nationality_or_other_id_name_mobile',
  field('national_id'),
);

export const micaClientIdentifierNationalIdPassportIntermediate = clientIdentifier(
  EEA_COUNTRY,
  mica('passport_number'),
  field('passport'),
  optOut('no_passport', mica('no_passport_number')),
);
