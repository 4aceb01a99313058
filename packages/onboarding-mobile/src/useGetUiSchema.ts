/*
 * Picks the UI schema that draws a flow's current step and fills in its variables. The server's
 * parsed form comes first. Without one, the choice falls in turn to a related-data schema, an
 * experiment's layout, a conditional layout and the local layout under the flow's title. If the
 * flow has a modal layout, it goes in front of the screens chosen this way.
 */
import {
  type FlowKind,
  FlowNames,
  flowNamed,
  injectValuesToSchema,
  isUiLayoutScreen,
  type KycFlow,
  type UiSchema,
  type UiSchemaVariants,
  useParsedFlowUiSchema,
  useUiSchemaVariables,
} from '@frontend/kyc-flows';
import { useMemo } from 'react';
import {
  conditionalLayouts,
  experimentLayouts,
  getModalUiLayout,
  localLayouts,
} from './layouts/localLayouts';
import { useExperiments } from './useExperiments';

/** Flows that are one notice, which the server may describe as a modal only. */
const RELATED_DATA_SCHEMAS: { cond: (flow: FlowKind) => boolean }[] = [
  { cond: flowNamed(FlowNames.AcknowledgeIncident) },
];

/**
 * The modal stands in just where the form is missing. A flow outside the list gives `undefined`,
 * which sends the caller on to the app's own layouts.
 */
export function matchUiSchemaFormRelatedDataSchema(flow: KycFlow): UiSchemaVariants | undefined {
  const { form, modal } = flow.next?.ui_schemas ?? {};
  return RELATED_DATA_SCHEMAS.some(({ cond }) => cond(flow)) ? (form ?? modal) : undefined;
}

/**
 * For each key the mobile variant wins, so `fields:mobile` is taken over `fields`. Other keys are
 * dropped.
 */
export const convertUILayoutMobileToUILayout = (variants: UiSchemaVariants) =>
  Object.fromEntries(
    ['ui:layout', 'fields', 'conditionals'].map((key) => [
      key,
      variants[`${key}:mobile`] ?? variants[key],
    ]),
  ) as UiSchema;

type Experiments = ReturnType<typeof useExperiments>;

/** The title is asked first, since reading a variant counts as an exposure. */
export const matchUiSchemaWithFlag = (flow: KycFlow, experiments: Experiments) =>
  experimentLayouts.find(
    ({ title, experiment, variant }) => title === flow.title && experiments[experiment] === variant,
  )?.uiSchema;

export const checkConditionalSchema = (flow: KycFlow) =>
  conditionalLayouts.find(({ applies }) => applies(flow))?.uiSchema;

export function getFormUiSchemaByTitle(
  flow: KycFlow,
  title: string,
  experiments: Experiments = {},
): UiSchema | undefined {
  const raw = matchUiSchemaFormRelatedDataSchema(flow);
  if (raw) return convertUILayoutMobileToUILayout(raw);
  return (
    matchUiSchemaWithFlag(flow, experiments) ?? checkConditionalSchema(flow) ?? localLayouts[title]
  );
}

function getLocalUiSchema(flow: KycFlow, experiments?: Experiments): UiSchema | undefined {
  const uiSchema = getFormUiSchemaByTitle(flow, flow.title ?? '', experiments);
  const modal = getModalUiLayout(flow);
  // A modal without a schema to precede isn't shown alone: the result is then `undefined`.
  if (!uiSchema || !modal) return uiSchema;
  const layout = uiSchema['ui:layout'] ?? [];
  // Loose elements can't stand beside the modal, so unless each entry is a screen already, the
  // whole layout is wrapped in one: `[a, b]` becomes the modal and a screen with `a` and `b`. An
  // empty layout passes `every` and leaves just the modal.
  const screens = layout.every(isUiLayoutScreen) ? layout : [{ type: 'screen', children: layout }];
  return { ...uiSchema, 'ui:layout': [modal, ...screens] };
}

interface UiSchemaChoice {
  flow: KycFlow | undefined;
  featureFlags?: object;
}

/** The server's description of the step, or else the app's own, with its variables filled in. */
export function useGetUiSchema({ flow, featureFlags }: UiSchemaChoice): UiSchema | undefined {
  // Unchecked so far: the executor looks it over before it draws.
  const form = useParsedFlowUiSchema(flow?.next?.ui_schemas)?.form as UiSchema | undefined;
  // Called even without a flow or when the server's form is used, since hooks must run in the same
  // order on each render.
  const experiments = useExperiments();
  const variables = useUiSchemaVariables(flow, featureFlags);
  return useMemo(
    () => flow && injectValuesToSchema(form ?? getLocalUiSchema(flow, experiments), variables),
    [flow, form, experiments, variables],
  );
}
