/*
 * Defines the wording of the document capture and its panels. Components read it through
 * `useTranslation`, code outside React through `t`, and `Trans` serves the text with markup
 * inside.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys never appear whole where they are used, so a search for one can miss its use:
 * `ExitPanel` joins `EXIT_PANEL.`, the section and `.TITLE`, `.BODY`, `.STAY` or `.LEAVE`, and the
 * residence panel adds each proof to `LIST_ITEM_`. The `<strong>` tag is matched by name to the
 * component passed to `Trans`, so a translation must keep it.
 */
export const { t, useTranslation, Trans } = defineTexts({
  'CAMERA.MISSING_PERMISSION.BROWSER':
    'Allow the camera in this site’s settings, beside the address bar.',
  'CAMERA.MISSING_PERMISSION.DENY': 'Not now',
  'CAMERA.MISSING_PERMISSION.SETTINGS': 'Open settings',
  'CAMERA.MISSING_PERMISSION.TEXT':
    'Allow it in your settings to photograph your document, or go back and upload a file.',
  'CAMERA.MISSING_PERMISSION.TITLE': 'We can’t use your camera',
  'CAMERA.SHUTTER': 'Take a photo',
  'EXIT_PANEL.VERIFICATION_TIER_3.BODY':
    'The steps that you’ve finished are saved. Photos that you haven’t sent are deleted.',
  'EXIT_PANEL.VERIFICATION_TIER_3.LEAVE': 'Finish later',
  'EXIT_PANEL.VERIFICATION_TIER_3.STAY': 'Keep going',
  'EXIT_PANEL.VERIFICATION_TIER_3.TITLE': 'Leave the verification?',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.BODY':
    'It must show your name and address, and be <strong>less than three months old</strong>. We accept:',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_BANK': 'Bank statements',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_CREDIT':
    'Credit card statements',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_INSURANCE':
    'Insurance statements',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_PAYROLL': 'Pay slips',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_RESIDENCE':
    'Certificates of residence',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_TAX': 'Tax documents',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_UTILITY': 'Utility bills',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.TITLE': 'Proof of residence',
});
