/*
 * Renders a tooltip caption whose press opens the BalanceChangeBottomSheet route with the title
 * and body it was given, so that the explanation stands on a sheet of its own while the caption
 * stays short.
 */
import { TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';

interface IndicatorLabelProps {
  label: string;
  skeleton?: boolean;
  skeletonWidth?: number;
  tooltipTitle: string;
  tooltipBody: string;
}

/** The caption of a figure, which a press explains. */
export function IndicatorLabel({
  label,
  tooltipTitle,
  tooltipBody,
  ...props
}: IndicatorLabelProps) {
  const navigation = useRootNavigation();
  const explain = () =>
    navigation.navigate('BalanceChangeBottomSheet', { title: tooltipTitle, body: tooltipBody });
  return (
    <TextTooltip {...props} onPress={explain} tone="neutral" type="label3">
      {label}
    </TextTooltip>
  );
}
