/**
 * Maps flat dotted keys to German strings. A key is one whole string, not a nested path, and has
 * to match the requested key exactly.
 */
export default {
  'ONBOARDING.Docs.Capture.Back': 'Zurück',
  'ONBOARDING.Docs.DocumentTips.Mimes.application_pdf': 'PDF',
  'PLAID_AUTOFILL.Error.ACTION': 'Erneut versuchen',
  'kycFlows.Error.submit.label': 'Erneut versuchen',
  'kycFlows.Exit.confirm': 'Verlassen',
  'kycFlows.Loading': 'Wird geladen',
  'kycFlows.Form.continue': 'Weiter',
  'kycFlows.Form.done': 'Fertig',
  'kycFlows.Form.list.addFirst': 'Hinzufügen',
  'kycFlows.Form.list.remove': 'Entfernen',
  'kycFlows.Form.resend_code.label': 'Neuen Code senden',
};
