export { BalancesVisibilityButton } from './BalancesVisibilityButton';
export { HiddenHeroPrice } from './HiddenHeroPrice';
