import { Vorlan } from '@frontend/design-system-icons';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { View } from 'react-native';

interface DraftBadgeProps extends Partial<Omit<BadgeProps, 'iconLeft'>> {
  /** From the corner of the card, in layout points. */
  top?: number;
  right?: number;
}

/** Marks a card whose content is still being written; customers never see one. */
export const DraftBadge = ({ top = 0, right = 0, ...badge }: DraftBadgeProps) => (
  <View style={{ position: 'absolute', zIndex: 1, top, right }}>
    <Badge emphasis="high" size="md" text="DRAFT" tone="primary" {...badge} iconLeft={Vorlan} />
  </View>
);
