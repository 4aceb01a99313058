import { isPro } from '@frontend/design-system-core';
import { isRecord } from '@frontend/guards';
import { useMemo } from 'react';
import type { Answers } from './dataSchema';
import { screenSpacingHorizontal } from './screens';

type FlowWithContext = { context?: object } | null | undefined;

export type SchemaVariables = Record<string, unknown>;

/** A picture's value is the name of an illustration of the design system. */
const VARIABLES: SchemaVariables = {
  $screen_spacingHorizontal: screenSpacingHorizontal,
  $text_titleHeading: isPro ? 'editorial3' : 'editorial4',
  $text_titleAlign: isPro ? 'left' : 'center',
  $image_spacingBottom: 6,
  $button_size: isPro ? 'xl' : 'xxl',
  $image_warning: 'Warning',
  $image_guyCoins: 'FundAccount',
  $image_verificationSuccess: 'Success',
  $image_checkmark_cube: 'Success',
  $image_idVerification: 'Identity',
  $image_gpsLocation: 'Location',
  $tos_remediation_image: 'Documents',
  $tarsel_remediation_modal_paragraph: 'tarsel_remediation.Modal.paragraph',
  $tarsel_terms_of_service_modal_title: 'tarsel_terms_of_service.Modal.title',
  $tarsel_terms_of_service_modal_paragraph: 'tarsel_terms_of_service.Modal.paragraph',
  $ctaPath: 'verify',
};

/** The "$" variables, and each text of the flow's context as a "%" value. */
export function useUiSchemaVariables(flow?: FlowWithContext, _featureFlags?: object) {
  const context = flow?.context;
  return useMemo((): SchemaVariables => {
    const texts = Object.entries(context ?? {}).filter(([, value]) => typeof value === 'string');
    return { ...VARIABLES, ...Object.fromEntries(texts.map(([name, text]) => [`%${name}`, text])) };
  }, [context]);
}

function inject(value: unknown, variables: SchemaVariables): unknown {
  if (Array.isArray(value)) return value.map((entry) => inject(entry, variables));
  if (isRecord(value)) {
    const entries = Object.entries(value).map(([key, entry]) => [key, inject(entry, variables)]);
    return Object.fromEntries(entries);
  }
  if (typeof value !== 'string' || !/^[$%][a-z]\w*$/i.test(value)) return value;
  return variables[value] ?? (value.startsWith('%') ? '' : value);
}

/** A copy with the variables filled in. A "%" value that the flow lacks is left blank. */
export const injectValuesToSchema = <Schema extends object | undefined>(
  uiSchema: Schema,
  variables: SchemaVariables,
) => inject(uiSchema, variables) as Schema;

/** What conditions are tested against: the facts of the flow's context, under the answers. */
export const useLogicValuesWithFlow = (flow?: FlowWithContext, answers?: Answers): Answers =>
  useMemo(() => ({ ...flow?.context, ...answers }), [flow?.context, answers]);
