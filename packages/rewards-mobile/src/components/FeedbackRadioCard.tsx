import { Card, type CardProps, Layout, Radio, Text } from '@frontend/design-system-ui-kit-mobile';

interface FeedbackRadioCardProps {
  id: string;
  /** The card's place in its group. */
  position?: CardProps['groupPosition'];
  label: string;
  selected: boolean;
  onPress: (id: string) => void;
}

export function FeedbackRadioCard({
  id,
  position,
  label,
  selected,
  onPress,
}: FeedbackRadioCardProps) {
  return (
    <Card
      accessibilityLabel={label}
      groupPosition={position}
      onPress={() => onPress(id)}
      selected={selected}
      variant="on-container"
    >
      <Layout align="center" gap={4} horizontal>
        <Text flex={1}>{label}</Text>
        {/* The card takes its presses too, so that there is one control to name. */}
        <Radio emphasis="low" selected={selected} size="md" />
      </Layout>
    </Card>
  );
}
