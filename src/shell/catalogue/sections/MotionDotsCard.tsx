/*
 * Renders one card per entry of a table that maps a title to the props under demonstration.
 */
import {
  MotionDotsCard,
  type MotionDotsCardProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The keys double as headings and React keys. The empty object shows the card with its defaults.
 */
const examples: Record<string, MotionDotsCardProps> = {
  'A grid; on a phone it follows the tilt': {},
  'A spiral': { dots: { pattern: 'spiral' } },
  Static: { isStatic: true },
};

export default function MotionDotsCardSection() {
  // The style follows the spread, so it would win over a style in the table.
  return Object.entries(examples).map(([title, props]) => (
    <Example key={title} title={title}>
      <MotionDotsCard {...props} style={{ height: 180, justifyContent: 'flex-end' }}>
        <Text type="heading4">Vorlan+</Text>
        <Text type="body2" tone="neutral">
          Member since May
        </Text>
      </MotionDotsCard>
    </Example>
  ));
}
