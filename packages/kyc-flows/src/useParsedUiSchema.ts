/*
 * Picks the screen descriptions that suit the configured platform and app, for one set of variants
 * or for a whole record of them. Results are memoized, so callers should pass the same object
 * between renders.
 */
import type { UiSchemaVariants } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useOnboardingConfig } from './OnboardingUIProvider';
import { getUiSchemaVariant } from './uiSchemaVariants';

export function useParsedUiSchemaVariants(variants: UiSchemaVariants | undefined) {
  const { platform, app } = useOnboardingConfig();
  return useMemo(
    () => variants && getUiSchemaVariant(variants, platform, app),
    [variants, platform, app],
  );
}

/** By target. */
export function useParsedFlowUiSchema(
  uiSchemas: Record<string, UiSchemaVariants | undefined> | undefined,
) {
  const { platform, app } = useOnboardingConfig();
  // A target without variants is dropped, but one whose variants hold no layout keeps its key,
  // with undefined.
  return useMemo(
    () =>
      uiSchemas &&
      Object.fromEntries(
        Object.entries(uiSchemas).flatMap(([target, variants]) =>
          variants ? [[target, getUiSchemaVariant(variants, platform, app)] as const] : [],
        ),
      ),
    [uiSchemas, platform, app],
  );
}
