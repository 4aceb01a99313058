import {
  getStatsigClient,
  onExperimentStarted,
  useExperiments as useClientExperiments,
} from '@frontend/statsig';

/** Each experiment's variant by its name; reading one reports the exposure. */
export const useExperiments = () =>
  useClientExperiments({ client: getStatsigClient(), isE2eMode: false, onExperimentStarted });
