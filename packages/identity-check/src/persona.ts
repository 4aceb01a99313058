import { getLeavingSheet } from '@frontend/hooks';
import { translationEngine } from '@frontend/monorepo-intl-legacy';
import { Appearance } from 'react-native';
import type { IdentityService } from './types';

const FAILED_STATUSES = ['failed', 'declined', 'expired'];

const runAtPersona: IdentityService = async ({ inquiryId, sessionToken }) => {
  const { Inquiry, StyleVariant } = await import('react-native-persona');
  await getLeavingSheet();
  const isDark = Appearance.getColorScheme() === 'dark';
  return new Promise((resolve, reject) => {
    const builder = Inquiry.fromInquiry(inquiryId)
      // Unless told, it speaks the phone's language, and is light on Android.
      .locale(translationEngine.language)
      .styleVariant(isDark ? StyleVariant.DARK : StyleVariant.LIGHT)
      .onComplete((_id, status, collected) => {
        if (FAILED_STATUSES.includes(status)) return resolve({ type: 'failed', inquiryId });
        const fields = Object.entries(collected).flatMap(([name, field]) =>
          field && 'value' in field && typeof field.value === 'string' ? [[name, field.value]] : [],
        );
        resolve({ type: 'completed', inquiryId, fields: Object.fromEntries(fields) });
      })
      .onCanceled(() => resolve({ type: 'cancelled' }))
      .onError(reject);
    (sessionToken ? builder.sessionToken(sessionToken) : builder).build().start();
  });
};

/** An inquiry knows its own environment: the setting only tells that this build has one. */
export const persona: IdentityService | undefined = process.env.EXPO_PUBLIC_PERSONA_ENVIRONMENT_ID
  ? runAtPersona
  : undefined;
