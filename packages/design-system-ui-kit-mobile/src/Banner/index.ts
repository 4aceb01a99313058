export { Banner, type BannerProps } from './Banner';
export * from './useBannerStyle';
