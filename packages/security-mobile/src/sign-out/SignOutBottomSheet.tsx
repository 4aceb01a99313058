import { Button } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { MessageSheet } from '../screens/MessageSheet';

interface SignOutBottomSheetProps {
  onSignOut: () => void;
  translations: { title: string; body: string; signOutBtn: string };
}

export function SignOutBottomSheet({ onSignOut, translations }: SignOutBottomSheetProps) {
  const [isPressed, setIsPressed] = useState(false);
  const signOut = () => {
    setIsPressed(true);
    onSignOut();
  };
  return (
    <MessageSheet testID="sign-out-sheet" text={translations.body} title={translations.title}>
      <Button
        fullWidth
        loading={isPressed}
        onPress={signOut}
        size="lg"
        text={translations.signOutBtn}
        tone="brand"
      />
    </MessageSheet>
  );
}
