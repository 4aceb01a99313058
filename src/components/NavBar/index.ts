export * from './GBRegulatoryBanner';
export * from './NavBarBackground';
export * from './navBarItems';
export * from './regulatoryBanners';
