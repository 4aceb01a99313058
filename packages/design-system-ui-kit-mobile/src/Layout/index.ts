export { ALIGN_SELF_MAP, type AlignSelf, Layout, type LayoutProps } from './Layout';
