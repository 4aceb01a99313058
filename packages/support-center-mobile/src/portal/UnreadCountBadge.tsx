import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';

interface UnreadCountBadgeProps extends Pick<BadgeProps, 'size'> {
  count: number;
}

export const UnreadCountBadge = ({ count, size = 'sm' }: UnreadCountBadgeProps) =>
  count > 0 ? <Badge emphasis="high" size={size} text={String(count)} tone="negative" /> : null;
