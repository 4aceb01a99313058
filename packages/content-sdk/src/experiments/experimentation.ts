import { getLogger } from '@frontend/logger';
import { ownValue } from '@frontend/templating-engine';
import { fetchInTime } from '@frontend/zweb-request';
import { CONTENT_SDK_BASE_URL, getContentSettings } from '../settings';
import { setError, setIsReady } from './experimentationState';
import {
  buildExperimentationDecisionsUrl,
  buildImpressionEventBody,
  EXPERIMENTATION_PATH,
  type ExperimentationUserInfo,
} from './requests';

export interface ExperimentationSettings {
  /** Selects the SDK key. */
  environment: string;
  baseUrl?: string;
  userInfo: ExperimentationUserInfo;
  persistentStorage: {
    getItem(key: string): string | null;
    setItem(key: string, value: string): void;
  };
}

const STORED_SDK_KEY = 'content-sdk-optimizely-sdk-key';
const STORED_REVISION = 'content-sdk-optimizely-revision';
const STORED_DECISIONS = 'content-sdk-experimentation-decisions-string';

/** One per run: experimentation starts once, and a failed start waits for the next run. */
let current: { settings: ExperimentationSettings; decisions: unknown } | undefined;

function getSdkKey(environment: string): string {
  const key = ownValue(getContentSettings().optimizelySdkKeys, environment);
  if (typeof key !== 'string') throw new Error(`No SDK key for "${environment}"`);
  return key;
}

/** The service decides every flag for this user and sends a record from flag to variation. */
const parseDecisionsString = (text: string | undefined): unknown => (text ? JSON.parse(text) : {});

export function getDecision(
  flagKey: string,
  forcedVariationKey: string | undefined,
): { variationKey?: string; error?: string } {
  if (forcedVariationKey) return { variationKey: forcedVariationKey };
  const variationKey = ownValue(current?.decisions, flagKey);
  return typeof variationKey === 'string'
    ? { variationKey }
    : { error: `No decision for the flag "${flagKey}"` };
}

async function fetchDecisions(settings: ExperimentationSettings): Promise<unknown> {
  const { environment, baseUrl = CONTENT_SDK_BASE_URL(), userInfo, persistentStorage } = settings;
  const sdkKey = getSdkKey(environment);
  const isSameProject = persistentStorage.getItem(STORED_SDK_KEY) === sdkKey;
  const readStored = (key: string) =>
    (isSameProject && persistentStorage.getItem(key)) || undefined;
  const response = await fetchInTime(
    buildExperimentationDecisionsUrl({
      baseUrl,
      sdkKey,
      userInfo,
      revision: readStored(STORED_REVISION),
      decisionsString: readStored(STORED_DECISIONS),
    }),
  );
  if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`);
  const answer: { revision?: string; decisionsString?: string } = await response.json();
  persistentStorage.setItem(STORED_SDK_KEY, sdkKey);
  if (answer.revision) persistentStorage.setItem(STORED_REVISION, answer.revision);
  if (answer.decisionsString) persistentStorage.setItem(STORED_DECISIONS, answer.decisionsString);
  return parseDecisionsString(answer.decisionsString);
}

/** Fetches the decisions of this run. Fails only when called again; see the state otherwise. */
export async function initExperimentation(settings: ExperimentationSettings): Promise<void> {
  if (current) throw new Error('Experimentation has already been initialized');
  current = { settings, decisions: {} };
  setError(undefined);
  try {
    current.decisions = await fetchDecisions(settings);
    setIsReady(true);
  } catch (error) {
    const reason = error instanceof Error && error.message ? `: ${error.message}` : '';
    setError(`Failed to initialize experimentation${reason}`);
  }
}

export function initCms({ optimizely }: { optimizely?: ExperimentationSettings }): void {
  if (!optimizely) return;
  initExperimentation(optimizely).catch((error) => {
    getLogger('content-sdk').warn('Experimentation was started twice', { error });
  });
}

/** Reports that the user sees an experiment; a failure only reaches `onError`. */
export async function sendImpressionEvent(
  flagKey: string,
  forcedVariationKey: string | undefined,
  onError: (error: string) => void,
): Promise<void> {
  if (!current) return;
  const { environment, baseUrl = CONTENT_SDK_BASE_URL(), userInfo } = current.settings;
  try {
    const sdkKey = getSdkKey(environment);
    const response = await fetchInTime(new URL(EXPERIMENTATION_PATH, baseUrl).href, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: buildImpressionEventBody({ flagKey, forcedVariationKey, sdkKey, userInfo }),
    });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
  } catch (error) {
    onError(`Failed to send an impression: ${error instanceof Error ? error.message : error}`);
  }
}
