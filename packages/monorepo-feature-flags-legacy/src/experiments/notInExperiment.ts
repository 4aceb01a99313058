/** The variant of everybody whom an experiment leaves out. */
export const NOT_IN_EXPERIMENT = 'NOT_IN_EXPERIMENT';
export const LEGACY_NOT_IN_EXPERIMENT = 'Not in experiment';
/** A longer value tells why somebody is left out. */
export const NOT_IN_EXPERIMENT_PREFIX = `${NOT_IN_EXPERIMENT}_`;

export const isNotInExperiment = (variant: unknown): boolean =>
  variant === NOT_IN_EXPERIMENT ||
  variant === LEGACY_NOT_IN_EXPERIMENT ||
  (typeof variant === 'string' && variant.startsWith(NOT_IN_EXPERIMENT_PREFIX));
