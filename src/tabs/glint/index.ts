export { GlintSection } from './GlintSection';
