/*
 * Wraps the shared message screen for this flow. Header and size limit follow the spread, so they
 * override a caller's own, and onClose serves both screen and header.
 */
import type { ComponentProps } from 'react';
import { MessageScreen } from '../screens/MessageScreen';
import { type HeaderTranslations, VerifyDeviceHeader } from './VerifyDeviceHeader';

/** Leaves room for three buttons on a small phone. */
const ILLUSTRATION_SIZE = 138;

export const VerificationScreen = ({
  translations,
  ...screen
}: ComponentProps<typeof MessageScreen> & { translations: HeaderTranslations }) => (
  <MessageScreen
    {...screen}
    header={<VerifyDeviceHeader onPressClose={screen.onClose} translations={translations} />}
    maxIllustrationSize={ILLUSTRATION_SIZE}
  />
);
