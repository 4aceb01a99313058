/*
 * Defines the wording of the document screens, together with the form's texts, and the lookups
 * that choose among them. Fixed keys go through t, Trans or useTranslation. Where the wording
 * depends on the type of document, getTextFor tries a key with the type at its end and falls back
 * to the plain one. Names of types and sub-types are looked up by keys put together at run time,
 * and a code without a text is turned into readable words, so a new one needs no change here to be
 * shown.
 */
import { defineTexts, loadedTexts } from '@frontend/monorepo-intl-legacy';
import { spellOut } from '../schema-components/texts/textKeys';
import { kycFormTexts } from '../texts';

/**
 * Several keys are put together from parts and won't turn up in a search for the whole. DocType
 * and SubType entries end in the code given to nameIn, and Mimes entries in the MIME type with its
 * slash made an underscore, as in image_jpeg for image/jpeg. The values of remarkLangKeyMap match
 * keys here once 'ONBOARDING.' is put before them. Renaming one of these loses its text without a
 * sign at the place that builds it. The names in double braces are filled in by the caller and
 * must match what it passes, as docType does in statusViews.
 */
export const documentTexts = defineTexts(
  {
    'ONBOARDING.Docs.Capture.Back': 'Back',
    'ONBOARDING.Docs.Capture.BackRequired': 'We need both sides of this document.',
    'ONBOARDING.Docs.Capture.Camera': 'Take a photo',
    'ONBOARDING.Docs.Capture.CameraUnavailable':
      'We can’t start the camera. Go back to choose a photo or a file instead.',
    'ONBOARDING.Docs.Capture.Check': 'Check that all four corners show and every word can be read.',
    'ONBOARDING.Docs.Capture.Check.IDVerification':
      'Check that your whole face shows, and is sharp.',
    'ONBOARDING.Docs.Capture.ChooseAnother': 'Choose another',
    'ONBOARDING.Docs.Capture.Failed': 'We couldn’t read that. Try again, or use another file.',
    'ONBOARDING.Docs.Capture.File': 'Upload a file',
    'ONBOARDING.Docs.Capture.Front': 'Front',
    'ONBOARDING.Docs.Capture.Gallery': 'Choose from photos',
    'ONBOARDING.Docs.Capture.Hint': 'Fit it in the frame, in good light and without glare.',
    'ONBOARDING.Docs.Capture.Hint.IDVerification': 'Fit your face in the frame, in good light.',
    'ONBOARDING.Docs.Capture.Retake': 'Retake',
    'ONBOARDING.Docs.Capture.SwitchCamera': 'Switch camera',
    'ONBOARDING.Docs.Capture.UseFile': 'Use this file',
    'ONBOARDING.Docs.Capture.UsePhoto': 'Use this photo',
    'ONBOARDING.Docs.DocType.Business': 'Your letter',
    'ONBOARDING.Docs.DocType.IDVerification': 'Face photo',
    'ONBOARDING.Docs.DocType.Identity': 'Identity document',
    'ONBOARDING.Docs.DocType.ProofOfSourceOfFunds': 'Proof of your source of funds',
    'ONBOARDING.Docs.DocType.Residence': 'Proof of residence',
    'ONBOARDING.Docs.DocTypeCompleted': '{{docType}} accepted',
    'ONBOARDING.Docs.DocTypePending': '{{docType}} received',
    'ONBOARDING.Docs.DocTypePendingInformation': 'We’re reviewing it now.',
    'ONBOARDING.Docs.DocumentTips.Mimes.application_pdf': 'PDF',
    'ONBOARDING.Docs.DocumentTips.Mimes.image_jpeg': 'JPEG',
    'ONBOARDING.Docs.DocumentTips.Mimes.image_png': 'PNG',
    'ONBOARDING.Docs.DocumentTips.Or': 'or',
    'ONBOARDING.Docs.DocumentVerificationFailed.Title': 'We couldn’t accept your document',
    'ONBOARDING.Docs.Error.InvalidFileExtensionWithDetails':
      'We can’t take .{{extension}} files. Choose one that ends in {{extensions}}.',
    'ONBOARDING.Docs.Error.InvalidFileSizeMaxWithDetails':
      'This file is too large ({{size}}). Choose one of up to {{max}}.',
    'ONBOARDING.Docs.Error.InvalidFileSizeMinWithDetails':
      'This file is too small ({{size}}). Choose one of at least {{min}}.',
    'ONBOARDING.Docs.Error.InvalidFileTypeWithDetails': 'The file must be a {{types}}.',
    'ONBOARDING.Docs.Error.InvalidImageHeightMaxWithDetails':
      'This picture is {{height}} pixels high. Choose one of up to {{hmax}}.',
    'ONBOARDING.Docs.Error.InvalidImageHeightMinWithDetails':
      'This picture is {{height}} pixels high. Choose one of at least {{hmin}}.',
    'ONBOARDING.Docs.Error.InvalidImageWidthMaxWithDetails':
      'This picture is {{width}} pixels wide. Choose one of up to {{wmax}}.',
    'ONBOARDING.Docs.Error.InvalidImageWidthMinWithDetails':
      'This picture is {{width}} pixels wide. Choose one of at least {{wmin}}.',
    'ONBOARDING.Docs.ErrorReasons.cropped': 'Part of it was cut off. Show all four corners.',
    'ONBOARDING.Docs.ErrorReasons.expired': 'It has expired. Send one that is still valid.',
    'ONBOARDING.Docs.ErrorReasons.name_mismatch': 'Its name is not the one that you gave us.',
    'ONBOARDING.Docs.ErrorReasons.unreadable': 'We couldn’t read it. Send a sharper picture.',
    'ONBOARDING.Docs.ErrorUploadingDocuments':
      'We couldn’t send your document. Check your connection and try again.',
    'ONBOARDING.Docs.Instructions': 'Send a clear photo or a scan of the whole document.',
    'ONBOARDING.Docs.Instructions.IDVerification': 'Look straight at the camera, in good light.',
    'ONBOARDING.Docs.Instructions.Identity': 'Choose one that is valid and shows your photo.',
    'ONBOARDING.Docs.Instructions.Residence':
      'It must show your name and address, and be less than three months old.',
    'ONBOARDING.Docs.Persona.Error': 'The check couldn’t be started. Try again.',
    'ONBOARDING.Docs.Persona.Failed': 'The check didn’t pass. Try again with a valid document.',
    'ONBOARDING.Docs.Persona.Introduction':
      'Our partner Persona will ask for a photo of your ID and a selfie. It takes about two minutes.',
    'ONBOARDING.Docs.Persona.Unavailable':
      'The identity check can’t run here. Continue in the newest version of the app on your phone.',
    'ONBOARDING.Docs.ResidenceHelp': 'Which documents count?',
    'ONBOARDING.Docs.Side.Add': 'Add a photo or a file',
    'ONBOARDING.Docs.Side.Added': 'Added',
    'ONBOARDING.Docs.Side.Remove': 'Remove: {{side}}',
    'ONBOARDING.Docs.SubType.BankStatement': 'Bank statement',
    'ONBOARDING.Docs.SubType.Change': 'Change',
    'ONBOARDING.Docs.SubType.DriversLicense': 'Driver’s license',
    'ONBOARDING.Docs.SubType.IdCard': 'Identity card',
    'ONBOARDING.Docs.SubType.Other': 'Document',
    'ONBOARDING.Docs.SubType.Other.IDVerification': 'Your photo',
    'ONBOARDING.Docs.SubType.Passport': 'Passport',
    'ONBOARDING.Docs.SubType.TaxDocument': 'Tax document',
    'ONBOARDING.Docs.SubType.UtilityBill': 'Utility bill',
    'ONBOARDING.Docs.Uploading': 'Sending your document',
    'ONBOARDING.UPLOAD_DOCUMENT.TOO_SMALL_ALERT.BODY':
      'We wouldn’t be able to read it. Choose a larger one, or take a new photo.',
    'ONBOARDING.UPLOAD_DOCUMENT.TOO_SMALL_ALERT.TITLE': 'This picture is too small',
  },
  kycFormTexts,
);

/**
 * All four work on the one set defined above, so hasText answers for the same keys that t can
 * show.
 */
export const { t, useTranslation, Trans, hasText } = documentTexts;

/** A text's variant for one type of document, where it has one: a face has no corners. */
export function getTextFor(docType: string, key: Parameters<typeof t>[0]): string {
  // For 'ONBOARDING.Docs.Capture.Hint' and IDVerification this gives a key that exists, and the
  // hint about the face is used. For Residence there is no such key, so the hint about the frame
  // and glare is.
  const variant = `${key}.${docType}`;
  return t(hasText(variant) ? variant : key);
}

/** Types and sub-types are the server's, which may know more of them than the app. */
const nameIn = (group: string) => (name: string) => {
  const key = `ONBOARDING.Docs.${group}.${name}`;
  // The key is known only at run time, so its existence is checked first; otherwise a missing text
  // could not be told from a found one.
  if (loadedTexts.exists(key)) return loadedTexts.t(key);
  // The words must be split before they are lowercased, since the pattern finds them by their
  // capitals: 'ProofOfAddress' becomes 'Proof Of Address', then 'proof of address', which goes to
  // spellOut. Capitals in a row stay together, so 'TaxID' becomes 'tax id'.
  return spellOut(name.replace(/([a-z])([A-Z])/g, '$1 $2').toLowerCase());
};

/**
 * 'Residence' gives 'Proof of residence' here.
 */
export const getDocTypeName = nameIn('DocType');
/**
 * 'IdCard' gives 'Identity card'. The variant of 'Other' for a face photo is not tried here: it is
 * found only when the name passed in is 'Other.IDVerification'.
 */
export const getSubTypeName = nameIn('SubType');
