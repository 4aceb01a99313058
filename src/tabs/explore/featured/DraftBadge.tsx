import { Vorlan } from '@frontend/design-system-icons';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../texts';

interface DraftBadgeProps extends Omit<BadgeProps, 'text'> {
  inline?: boolean;
  /** From the corner of what holds it, in layout points. */
  top?: number;
  end?: number;
}

/** Tells a content editor what nobody else sees yet. */
export function DraftBadge({ inline, top = 0, end = 0, ...badge }: DraftBadgeProps) {
  const { t } = useTranslation();
  const mark = (
    <Badge
      emphasis="high"
      iconLeft={Vorlan}
      size="md"
      tone="primary"
      {...badge}
      text={t('EXPLORE.DRAFT')}
    />
  );
  return inline ? mark : <View style={[styles.pinned, { top, end }]}>{mark}</View>;
}

const styles = StyleSheet.create({
  pinned: { position: 'absolute', zIndex: 1, pointerEvents: 'none' },
});
