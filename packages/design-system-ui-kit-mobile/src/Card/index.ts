export { Card, type CardProps } from './Card';
export type { CardVariant } from './useCardStyle';
