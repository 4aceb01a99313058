/*
 * Draws what stands in for a route while its code is fetched, and after that has failed. During
 * the wait, time decides what is there: nothing at first, a spinner after 400 ms, and after 2000
 * ms also a button back, if there is somewhere to go. A failure shows its message and retry at
 * once, with the same button below.
 */
import type { ChunkWaitProps } from '@frontend/app-core';
import {
  Button,
  FailureMessage,
  Layout,
  LoadingSpinner,
  useBottomSheetBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRootNavigation } from '../navigation';
import type { Route } from '../registry';

/** Most screens arrive sooner, and a spinner would only flicker. */
const SPINNER_DELAY_MS = 400;
/**
 * Runs from the mount like the spinner's delay, not after it, so the button comes 1600 ms after
 * the spinner.
 */
const WAY_BACK_DELAY_MS = 2000;

interface PlaceholderProps {
  kind: Route['kind'];
}

/**
 * A sheet is only as high as its content, and the automatic margin pushes it to the bottom edge;
 * other kinds fill the screen. The bottom inset is padding, so a sheet's background also covers
 * that strip.
 */
function usePlaceholderStyle(kind: Route['kind']): ViewStyle {
  const backgroundColor = useBottomSheetBackgroundColor();
  const { bottom } = useSafeAreaInsets();
  return {
    paddingBottom: bottom,
    ...(kind === 'sheet' ? { backgroundColor, marginTop: 'auto' } : { flex: 1 }),
  };
}

/** The screen's own way back is missing with it. */
function WayBack({ kind }: PlaceholderProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  if (kind === 'tab' || !navigation.canGoBack()) return null;
  return (
    <Button
      emphasis="none"
      onPress={() => navigation.goBack()}
      size="xxl"
      spacing={5}
      text={t('COMMON.GO_BACK')}
    />
  );
}

/**
 * Turns true once and stays so until the component is unmounted. The cleanup stops the timer if
 * the code arrives first, so no state is set after that.
 */
function useHasWaited(durationMs: number): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), durationMs);
    return () => clearTimeout(timer);
  }, [durationMs]);
  return hasWaited;
}

function RouteLoading({ kind }: PlaceholderProps) {
  const isLate = useHasWaited(SPINNER_DELAY_MS);
  const mayLeave = useHasWaited(WAY_BACK_DELAY_MS);
  const style = usePlaceholderStyle(kind);
  const isSheet = kind === 'sheet';
  // Until the way back appears, a sheet is only an area that fills the screen, with neither
  // background nor padding. It takes on the look of a sheet together with the button.
  return (
    <View style={isSheet && !mayLeave ? styles.screen : style}>
      <Layout align="center" flex justify="center" spacingVertical={5}>
        {isLate && <LoadingSpinner tone="neutral" />}
      </Layout>
      {mayLeave && (
        // Where the spinner need not move for it.
        <View style={!isSheet && [styles.atBottom, { bottom: style.paddingBottom }]}>
          <WayBack kind={kind} />
        </View>
      )}
    </View>
  );
}

interface RouteFailureProps extends PlaceholderProps {
  retry: () => void;
  isRetrying: boolean;
}

/**
 * The style comes from a hook, so this has to be rendered as an element and not called like a
 * plain function.
 */
export const RouteFailure = ({ kind, retry, isRetrying }: RouteFailureProps) => (
  <View style={usePlaceholderStyle(kind)}>
    <FailureMessage flex={kind !== 'sheet'} isRetrying={isRetrying} onRetry={retry} size="screen" />
    <WayBack kind={kind} />
  </View>
);

/** What stands in the place of a screen whose code is on its way, or can't be fetched. */
export const RouteWait = ({ kind, hasFailed, ...retrying }: ChunkWaitProps & PlaceholderProps) =>
  hasFailed ? <RouteFailure {...retrying} kind={kind} /> : <RouteLoading kind={kind} />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  atBottom: { position: 'absolute', left: 0, right: 0 },
});
