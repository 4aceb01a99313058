export * from './banners/FtueFullScreenBanner';
export * from './banners/ftueBanner';
