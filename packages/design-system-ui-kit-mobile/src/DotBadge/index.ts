export { DotBadge, type DotBadgeProps } from './DotBadge';
export { type DotBadgePosition, POSITION_TO_STYLE_MAP } from './positions';
