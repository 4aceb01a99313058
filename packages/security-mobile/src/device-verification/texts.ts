/*
 * Holds the English texts of the flow under their keys, and gives the screens the useTranslation
 * hook that reads them. Several screens share a key, so a change of wording can show in more than
 * one place.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The TITLE, BODY_1 and BODY_2 keys under ERROR and REFUSED are put together from a reason in
 * VerifyDeviceDeadEnd, so a search for the whole key finds no use of them. Rename them there too.
 * MANUAL.TITLE is both the heading of the request sheet and a button label after a refusal, so it
 * has to read well as both.
 */
export const { useTranslation } = defineTexts({
  'TRUSTED_DEVICES.CLOSE': 'Close',
  'TRUSTED_DEVICES.ERROR.BODY_1': 'Something went wrong on our side, or your connection dropped.',
  'TRUSTED_DEVICES.ERROR.BODY_2': 'Nothing has changed on your account. Try again in a moment.',
  'TRUSTED_DEVICES.ERROR.TITLE': 'We can’t verify this device right now',
  'TRUSTED_DEVICES.MANUAL.BODY': 'Our team checks this device by hand, and e-mails you the result.',
  'TRUSTED_DEVICES.MANUAL.FAILED':
    'We couldn’t confirm your request. Check your connection, then try again.',
  'TRUSTED_DEVICES.MANUAL.IN_PROGRESS_BODY':
    'Our team is checking this device. We’ll e-mail you when it’s done.',
  'TRUSTED_DEVICES.MANUAL.IN_PROGRESS_TITLE': 'A review is under way',
  'TRUSTED_DEVICES.MANUAL.REQUEST_BUTTON': 'Request a review',
  'TRUSTED_DEVICES.MANUAL.TITLE': 'Ask for a manual review',
  'TRUSTED_DEVICES.PERSONA_FAILURE.EMAIL_FALLBACK_BUTTON': 'Confirm by e-mail instead',
  'TRUSTED_DEVICES.REFUSED.BODY_1': 'Your identity check wasn’t enough to trust this device.',
  'TRUSTED_DEVICES.REFUSED.BODY_2': 'You can try once more.',
  'TRUSTED_DEVICES.REFUSED.START_AGAIN': 'Start again',
  'TRUSTED_DEVICES.REFUSED.TITLE': 'We couldn’t verify this device',
  'TRUSTED_DEVICES.UBO_SELECTION.BODY':
    'One of the company’s beneficial owners has to take the identity check.',
  'TRUSTED_DEVICES.UBO_SELECTION.EMPTY': 'No beneficial owner is on record for this account.',
  'TRUSTED_DEVICES.UBO_SELECTION.MANUAL_BUTTON': 'Ask for a manual review',
  'TRUSTED_DEVICES.UBO_SELECTION.NOT_STARTED':
    'The identity check didn’t start. Check your connection, then try again.',
  'TRUSTED_DEVICES.UBO_SELECTION.TITLE': 'Who is verifying?',
  'TRUSTED_DEVICES.VALIDATION.UNREACHABLE':
    'Vorlan isn’t answering. Check your connection; we keep trying.',
});
