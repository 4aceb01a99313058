/*
 * Checks which title and button keys several pairs of app and flow get, and that of these flows
 * only tarsel_remediation has a note.
 */
import { getButtonTextKey, getNoteTextKey, getTitleTextKey } from './successTexts';

const DONE = 'ONBOARDING.KYC_FLOW.DONE';

// The first row names no flow and so gets both fallbacks. The valmere_mifid_derivatives rows show
// one flow worded differently in consumer and pro.
test.each([
  ['consumer', undefined, 'ONBOARDING.KYC_FLOW.SUCCESS_TITLE', DONE],
  [
    'consumer',
    'corporate_tax_crf',
    'kycFlows.Form.remediation_policy_us_tax_acknowledgement.success.title',
    DONE,
  ],
  [
    'consumer',
    'valmere_mifid_derivatives',
    'kycFlows.valmere_mifid_derivatives.consumer.success.title',
    'kycFlows.valmere_mifid_derivatives.consumer.success.button',
  ],
  [
    'pro',
    'valmere_mifid_derivatives',
    'kycFlows.Form.mifid_retail_success.title',
    'kycFlows.Form.mifid_retail_success.CTA',
  ],
  ['consumer', 'tarsel_remediation', 'tarsel_remediation.Success.title', DONE],
])('in %s, %s ends with its own words', (app, name, title, button) => {
  expect([getTitleTextKey(app, name), getButtonTextKey(app, name)]).toEqual([title, button]);
  expect(getNoteTextKey(name) !== undefined).toBe(name === 'tarsel_remediation');
});
