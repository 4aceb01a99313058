export { Brand, type BrandProps, Logo, type LogoProps } from './Brand';
export { type BrandName, brandLogos } from './brandLogos';
