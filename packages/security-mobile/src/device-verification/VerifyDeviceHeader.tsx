/*
 * Draws the close button at the end of a row, below the status bar or notch.
 */
import { Close } from '@frontend/design-system-icons';
import { IconButton, Layout } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface HeaderTranslations {
  a11yLabels: { closeButton: string };
}

interface VerifyDeviceHeaderProps {
  onPressClose: () => void;
  translations: HeaderTranslations;
}

/**
 * The inset is read by a hook within the markup, so this must be rendered as a component, not
 * called conditionally as a function. A top inset of 47 gives a padding of 47.
 */
export const VerifyDeviceHeader = ({ onPressClose, translations }: VerifyDeviceHeaderProps) => (
  <View style={{ paddingTop: useSafeAreaInsets().top }}>
    <Layout horizontal justify="end" spacing={3}>
      <IconButton
        accessibilityLabel={translations.a11yLabels.closeButton}
        emphasis="none"
        icon={Close}
        onPress={onPressClose}
        tone="neutral"
      />
    </Layout>
  </View>
);
