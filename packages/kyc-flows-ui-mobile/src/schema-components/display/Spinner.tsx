import { useAppDimensions } from '@frontend/design-system-core';
import { Layout, LoadingSpinner, NAV_BAR_MIN_HEIGHT } from '@frontend/design-system-ui-kit-mobile';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFlags } from '../../FlagProvider';
import { MasterKeyAnimation } from './MasterKeyAnimation';

interface SpinnerProps {
  newLoader?: boolean;
  minHeight?: number;
}

export function Spinner({ newLoader = false, minHeight }: SpinnerProps) {
  const { shouldUseNewOnboardingSpinner } = useFlags();
  const { height } = useAppDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <Layout
      align="center"
      justify="center"
      style={{ minHeight: minHeight ?? height - 2 * (NAV_BAR_MIN_HEIGHT + top) }}
    >
      {newLoader && shouldUseNewOnboardingSpinner ? (
        <MasterKeyAnimation />
      ) : (
        <LoadingSpinner size="xxl" tone="primary" />
      )}
    </Layout>
  );
}

export const SchemaSpinner = (props: SpinnerProps) => <Spinner newLoader={false} {...props} />;
