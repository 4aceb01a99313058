import type { KycFlow, UiNode, UiSchema } from '@frontend/kyc-flows';
import type { ExperimentName } from '@frontend/statsig';

/** The app's own description of each step that the server doesn't describe, by the step's title. */
export const localLayouts: Record<string, UiSchema | undefined> = {};

/** Layouts that stand in for a step's usual one in one variant of an experiment. */
export const experimentLayouts: {
  title: string;
  experiment: ExperimentName;
  variant: string;
  uiSchema: UiSchema;
}[] = [];

/** Layouts that more than the title chooses. The first that applies goes before the registry. */
export const conditionalLayouts: { applies: (flow: KycFlow) => boolean; uiSchema: UiSchema }[] = [];

/** The screen that opens a local layout, by the flow's name or else the step's title. */
const modalLayouts: Record<string, UiNode | undefined> = {};

export const getModalUiLayout = ({ name, title }: KycFlow): UiNode | undefined =>
  modalLayouts[name] ?? modalLayouts[title];
