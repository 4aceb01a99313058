export {
  type CmsContentParams,
  type ContentComponent,
  type ContentDocument,
  fetchCmsContent,
  getContentSdkCacheKey,
} from './client/content';
export { type CmsDatasetParams, type CmsResponseType, fetchCmsDataset } from './client/dataset';
export * from './client/demo';
export * from './client/graph';
export * from './client/records';
export { buildContentUrl, draftsPair, optionalPair } from './client/url';
export {
  CmsComponent,
  type ContentRenderer,
  type EventTriggerProps,
} from './components/CmsComponent';
export { ContentSdkDemo } from './components/ContentSdkDemo';
export { MobileRenderer } from './components/MobileRenderer';
export {
  getContentSdkPortableTextComponents,
  getPortableTextLinkOnPress,
  PortableText,
  type PortableTextComponents,
} from './components/PortableText';
export type { ContentHost, HostCallback, PortableTextBlock } from './components/resolveComponent';
export { ContentExperiment } from './experiments/ContentExperiment';
export { type ExperimentationSettings, initCms } from './experiments/experimentation';
export { ForcedVariationsContext } from './experiments/useDecision';
export * from './settings';
export * from './versions';
