/*
 * Lays a spinner, a retry button or a short notice over a chart that has no line. The outer
 * component decides whether the layer is there at all, and the inner one picks what it holds, by a
 * fixed order of states.
 */
import { Foundation } from '@frontend/design-system-core';
import { RotateLeft } from '@frontend/design-system-icons';
import { LoadingSpinner, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '../../components/sharedStyles';
import { useTranslation } from './texts';

export interface LoadingChartInfoProps {
  isLoading: boolean;
  /** A fetch is under way that may still bring enough. */
  isUpdating?: boolean;
  notEnoughData: boolean;
  hasError: boolean;
  onRefresh: () => void;
}

/**
 * Loading goes before failure, so a retry shows the spinner and not the button again. Too little
 * data is what remains once neither holds.
 */
function Content({ isLoading, isUpdating, hasError, onRefresh }: LoadingChartInfoProps) {
  const { t } = useTranslation();
  if (isLoading) return <LoadingSpinner size="sm" />;
  if (hasError) {
    return (
      <Touchable style={[sharedStyles.center, styles.refresh]} onPress={onRefresh}>
        <RotateLeft tone="neutral" />
        <Text tone="neutral" type="body2">
          {t('ASSET_DETAIL.CHART.REFRESH')}
        </Text>
      </Touchable>
    );
  }
  // More may still arrive, so it is too early to say that there is no history.
  return isUpdating ? null : (
    <View pointerEvents="none" style={sharedStyles.stickyBottom}>
      <Text textAlign="center" spacingBottom={7} spacingHorizontal={10} tone="neutral" type="body2">
        {t('ASSET_DETAIL.CHART.NO_DATA')}
      </Text>
    </View>
  );
}

/** Covers a chart that has no line to show, and says why. */
export const LoadingChartInfo = memo(function LoadingChartInfo(props: LoadingChartInfoProps) {
  // An update alone does not bring up the layer; a chart with a line stays uncovered.
  if (!props.isLoading && !props.hasError && !props.notEnoughData) return null;
  // With box-none the layer itself lets touches through to the chart, while the button in it can
  // still be pressed.
  return (
    <View pointerEvents="box-none" style={[sharedStyles.center, styles.layer]}>
      <Content {...props} />
    </View>
  );
});

const { spacing } = Foundation;

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 1, marginHorizontal: spacing[3] },
  refresh: { gap: spacing[2], padding: spacing[4] },
});
