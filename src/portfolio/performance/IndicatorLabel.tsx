import { Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { CommonActions } from '@react-navigation/native';
import { hasRoute, useRootNavigation } from '../../navigation';

const SHEET = 'BalanceChangeBottomSheet';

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
  const text = { ...props, type: 'label3', tone: 'neutral', children: label } as const;
  if (!hasRoute(navigation, SHEET)) return <Text {...text} />;

  const explain = CommonActions.navigate(SHEET, { title: tooltipTitle, body: tooltipBody });
  return <TextTooltip {...text} onPress={() => navigation.dispatch(explain)} />;
}
