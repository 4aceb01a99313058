import type { ResetParams } from '../../context/machine';

const reset = (params: ResetParams) => ({ type: 'resetPreviousScreens', params }) as const;

export const resetAllowingScreens = (...names: string[]) =>
  reset({ allowedPreviousScreens: names });

export const resetExcludingScreens = (...names: string[]) =>
  reset({ disallowedPreviousScreens: names });

/** After it, going back ends the flow. */
export const RESET_ALL_PREVIOUS_SCREENS = resetAllowingScreens();

/** The screens that may stay below the next one; nothing where no reset is asked for. */
export const getAllowedPreviousScreens = (
  params: ResetParams | undefined,
  screenNames: readonly string[],
): readonly string[] | undefined =>
  params?.allowedPreviousScreens ??
  (params?.disallowedPreviousScreens &&
    screenNames.filter((name) => !params.disallowedPreviousScreens?.includes(name)));
