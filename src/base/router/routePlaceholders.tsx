import {
  Button,
  FailureMessage,
  Layout,
  LoadingSpinner,
  useBottomSheetBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRootNavigation } from '../navigation';
import type { Route } from '../registry';

/** Most screens arrive sooner, and a spinner would only flicker. */
const SPINNER_DELAY_MS = 400;

export function RouteLoading() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SPINNER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Layout align="center" flex justify="center">
      {isLate && <LoadingSpinner tone="neutral" />}
    </Layout>
  );
}

interface RouteFailureProps {
  kind: Route['kind'];
  retry: () => void;
  isRetrying: boolean;
}

/** The screen's own way back has gone with it. */
export function RouteFailure({ kind, retry, isRetrying }: RouteFailureProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const backgroundColor = useBottomSheetBackgroundColor();
  const { bottom } = useSafeAreaInsets();
  const isSheet = kind === 'sheet';
  return (
    <View
      style={[
        { paddingBottom: bottom },
        isSheet ? { backgroundColor, marginTop: 'auto' } : { flex: 1 },
      ]}
    >
      <FailureMessage flex={!isSheet} isRetrying={isRetrying} onRetry={retry} size="screen" />
      {kind !== 'tab' && navigation.canGoBack() && (
        <Button
          emphasis="none"
          onPress={() => navigation.goBack()}
          size="xxl"
          spacing={5}
          text={t('COMMON.GO_BACK')}
        />
      )}
    </View>
  );
}
