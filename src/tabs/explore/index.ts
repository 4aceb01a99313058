export { useContentLink } from './data/useContentLink';
export { CmsSection } from './sections/CmsSection';
export { ExploreSection } from './sections/ExploreSection';
export { SectionFrameContext } from './sections/sectionFrame';
