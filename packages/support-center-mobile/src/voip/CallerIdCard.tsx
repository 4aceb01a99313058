/*
 * Shows the customer the code of the current call, to be read out to the agent. It takes no props:
 * startCall puts the code into callerIdState$, and the card goes away once that state is emptied
 * at the end of the call.
 */
import { Foundation, useTheme, vdsVariables } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { StyleSheet, View } from 'react-native';
import { callerIdState$ } from './callerId';
import { useTranslation } from './texts';

export function CallerIdCard() {
  const { t } = useTranslation();
  const theme = useTheme();
  const isEnabled = useBooleanFlag('enableVoiceCallerId');
  const code = useObserved(callerIdState$.callerIdCode);
  // The hooks stand above this return because React needs the same ones in the same order on each
  // render.
  if (!isEnabled || !code) return null;
  const backgroundColor = vdsVariables.container[theme].color.DEFAULT;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Layout align="center" gap={2} style={styles.content}>
        <Text textAlign="center" type="label3">
          {t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SUPPORT_CODE_TITLE')}
        </Text>
        <Text textAlign="center" type="heading3">
          {code}
        </Text>
        <Text textAlign="center" tone="neutral" type="body4">
          {t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SUPPORT_CODE_DESCRIPTION')}
        </Text>
      </Layout>
    </View>
  );
}

/**
 * In a wide parent the centred content leaves (329 - 287) / 2 = 21 on either side; in a narrow one
 * maxWidth lets both shrink.
 */
const styles = StyleSheet.create({
  card: {
    width: 329,
    maxWidth: '100%',
    minHeight: 130,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: Foundation.spacing[4],
    borderRadius: Foundation.borderRadius[6],
  },
  content: { width: 287, maxWidth: '100%' },
});
