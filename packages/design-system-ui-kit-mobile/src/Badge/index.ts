export { Badge, type BadgeProps } from './Badge';
export { type BadgeSize, type BadgeTone, useBadgeStyle } from './useBadgeStyle';
