const builtInKeys = {
  sentry: process.env.EXPO_PUBLIC_SENTRY_DSN,
  segment: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY,
  launchDarkly: process.env.EXPO_PUBLIC_LAUNCHDARKLY_KEY,
  /** By which editors name a flag in the rules of their content. */
  launchDarklyProject: process.env.EXPO_PUBLIC_LAUNCHDARKLY_PROJECT || 'default',
  launchDarklyShared: process.env.EXPO_PUBLIC_LAUNCHDARKLY_SHARED_KEY,
  statsig: process.env.EXPO_PUBLIC_STATSIG_KEY,
  googlePayGateway: process.env.EXPO_PUBLIC_GOOGLE_PAY_GATEWAY,
  zendesk: process.env.EXPO_PUBLIC_ZENDESK_CHANNEL_KEY,
};

declare global {
  /** Lets a browser test try a service without a build of its own. */
  var testServiceKeys: Partial<typeof builtInKeys> | undefined;
}

/** Each outside service runs on a local adapter until its key is set. */
export const serviceKeys =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? { ...builtInKeys, ...globalThis.testServiceKeys }
    : builtInKeys;
