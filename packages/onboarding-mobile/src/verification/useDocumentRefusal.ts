/*
 * Builds the title and body of a banner from the refusal kept in the store. The refusal's type and
 * its remarks are each looked up as an error reason, and the known ones are joined behind a
 * general sentence. Without a refusal the hook returns undefined.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { useSelector } from 'react-redux';
import { documentRefusalSelector } from '../store/selectors';

const { useTranslation, hasText } = defineTexts({
  'OnboardingGuide.DocumentRefused.body': 'We couldn’t accept the last one.',
  'OnboardingGuide.DocumentRefused.title': 'We need another document',
  // As the documents' own screen tells them.
  'ONBOARDING.Docs.ErrorReasons.cropped': 'Part of it was cut off. Show all four corners.',
  'ONBOARDING.Docs.ErrorReasons.expired': 'It has expired. Send one that is still valid.',
  'ONBOARDING.Docs.ErrorReasons.name_mismatch': 'Its name is not the one that you gave us.',
  'ONBOARDING.Docs.ErrorReasons.unreadable': 'We couldn’t read it. Send a sharper picture.',
});

/** What a banner says in place of the first invitation to verify. */
export function useDocumentRefusal(): { title: string; body: string } | undefined {
  const { t } = useTranslation();
  const refusal = useSelector(documentRefusalSelector);
  if (!refusal) return undefined;
  const reasons = [refusal.type, ...refusal.remarks].flatMap((remark) => {
    const key = `ONBOARDING.Docs.ErrorReasons.${remark}`;
    // A remark without a text vanishes, since flatMap flattens the empty array: 'cropped' yields
    // its sentence, an unlisted word nothing.
    return hasText(key) ? t(key) : [];
  });
  return {
    title: t('OnboardingGuide.DocumentRefused.title'),
    body: [t('OnboardingGuide.DocumentRefused.body'), ...reasons].join(' '),
  };
}
