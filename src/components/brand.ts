export { Brand, type BrandName, brandLogos, Logo } from '@frontend/design-system-ui-kit-mobile';
