/*
 * Asks for confirmation before signing out; once its button is pressed the sheet stays open, and
 * going away is left to what `onSignOut` brings about.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useTranslation } from '../texts';

interface SignOutBottomSheetProps {
  onSignOut: () => void;
  translations: { title: string; body: string; signOutBtn: string };
}

export function SignOutBottomSheet({ onSignOut, translations }: SignOutBottomSheetProps) {
  const { t } = useTranslation();
  const [isPressed, setIsPressed] = useState(false);
  const signOut = () => {
    // Never set back, so the button shows loading for as long as the sheet is mounted.
    setIsPressed(true);
    onSignOut();
  };
  return (
    <InfoSheet
      actions={[
        { text: translations.signOutBtn, onPress: signOut, loading: isPressed, keepsOpen: true },
      ]}
      body={translations.body}
      closeText={t('COMMON.CANCEL')}
      testID="sign-out-sheet"
      title={translations.title}
    />
  );
}
