export * from './GBRegulatoryBanner';
export * from './HeaderBalancePill';
export * from './NavBarBackground';
export * from './navBarItems';
export * from './RewardsHubNavBarItem';
export * from './regulatoryBanners';
export * from './TabNavBar';
