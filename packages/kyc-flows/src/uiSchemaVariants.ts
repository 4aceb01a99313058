import type { KycFlow, UiSchemaVariants } from '@frontend/zweb-internal-handlers';

/** A screen description as the server sent it: nothing in it has been checked. */
export interface ResolvedUiSchema {
  'ui:layout': unknown;
  fields?: unknown;
  conditionals?: unknown;
}

const getFirstMatchingVariantForProp = (
  variants: UiSchemaVariants,
  prop: keyof ResolvedUiSchema,
  suffixes: string[],
) => suffixes.map((suffix) => variants[prop + suffix]).find(Boolean);

/** Each of the three keys is resolved on its own, from the most specific variant down. */
export function getUiSchemaVariant(variants: UiSchemaVariants, platform?: string, app?: string) {
  const suffixes = [
    ...(platform && app ? [`:${platform}:${app}`] : []),
    ...(platform ? [`:${platform}`] : []),
    '',
  ];
  const layout = getFirstMatchingVariantForProp(variants, 'ui:layout', suffixes);
  if (!layout) return undefined;
  return {
    'ui:layout': layout,
    fields: getFirstMatchingVariantForProp(variants, 'fields', suffixes),
    conditionals: getFirstMatchingVariantForProp(variants, 'conditionals', suffixes),
  } as ResolvedUiSchema;
}

export function getUiSchemaVariantFromDataSchema(
  flow: KycFlow,
  target: string,
  platform?: string,
  app?: string,
) {
  const variants = flow.next?.ui_schemas?.[target];
  return variants ? getUiSchemaVariant(variants, platform, app) : undefined;
}
