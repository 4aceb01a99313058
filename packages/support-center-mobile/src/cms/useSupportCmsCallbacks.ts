export const SUPPORTED_CALLBACK_KEYS = { ON_LOAD: 'on-load', ON_VIEW: 'on-view' } as const;

const callbacks = {
  [SUPPORTED_CALLBACK_KEYS.ON_LOAD]: () => {},
  [SUPPORTED_CALLBACK_KEYS.ON_VIEW]: () => {},
};

/** What help content may call by name: it may, and nothing happens yet. */
export const useSupportCmsCallbacks = () => callbacks;
