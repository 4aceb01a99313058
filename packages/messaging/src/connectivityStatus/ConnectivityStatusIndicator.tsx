import { Foundation } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useConnectivityStatus } from './connectivityContext';
import { useIndicatorMeta } from './useIndicatorMeta';

const HUES = { negative: 'red', info: 'blue', positive: 'green' } as const;

/** Says that the app is offline or connecting, and for a few seconds that it is back. */
export function ConnectivityStatusIndicator() {
  const { isIndicatorVisible } = useConnectivityStatus();
  const { tone, icon: Icon, label } = useIndicatorMeta();
  if (!isIndicatorVisible) return null;
  return (
    <Layout
      align="center"
      aria-live="polite"
      horizontal
      justify="center"
      role="status"
      spacingHorizontal={5}
      style={{
        backgroundColor: Foundation.color[HUES[tone]]['opacity-8'],
        borderRadius: Foundation.borderRadius[4],
        padding: Foundation.spacing[3],
      }}
      testID="ConnectivityStatusIndicator"
    >
      <Icon size="xs" spacingEnd={3} tone={tone} />
      <Text tone={tone} type="label2">
        {label}
      </Text>
    </Layout>
  );
}
