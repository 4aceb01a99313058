export { GBRegulatoryBanner } from './GBRegulatoryBanner';
export { NavBarBackground } from './NavBarBackground';
export { DotBadgeBell, OrvaxIconButton, RoundedButtonWrapper, VisitorAvatar } from './navBarItems';
export {
  isGBAccountOrDeviceSelector,
  RegulatoryBannersProvider,
  useRegulatoryBanners,
} from './regulatoryBanners';
