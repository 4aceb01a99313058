/*
 * Renders a small neutral caption that opens a bottom sheet with an explanation when pressed.
 */
import { Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { useOptionalRoute } from '../../navigation';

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
  const explain = useOptionalRoute('BalanceChangeBottomSheet');
  const text = { ...props, type: 'label3', tone: 'neutral', children: label } as const;
  // Where the navigation offers no such sheet, the caption is plain text, so nothing invites a
  // press that would lead nowhere.
  if (!explain) return <Text {...text} />;
  return (
    <TextTooltip {...text} onPress={() => explain({ title: tooltipTitle, body: tooltipBody })} />
  );
}
