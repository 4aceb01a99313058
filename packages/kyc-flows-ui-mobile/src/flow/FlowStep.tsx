import { useLatestCallback, useRequiredContext } from '@frontend/hooks';
import {
  type Answers,
  cleanAnswers,
  type DataProperty,
  getDefaultAnswers,
  type KycFlow,
  type SchemaErrors,
  setAnswer,
  type UiSchema,
} from '@frontend/kyc-flows';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { createContext, type ReactNode, useRef, useState } from 'react';
import { type SubmitOutcome, useKycFlowsMachine } from '../machine/machineContext';
import { getFieldName } from '../schema-components/inputs/fieldTexts';
import { useKycFlowsAlert } from './useKycFlowsAlert';

interface StepSettings {
  flow: KycFlow;
  uiSchema: UiSchema | undefined;
  accountCountry?: string;
  /** Leaves the flow for one of the app's destinations, such as "FUNDING". */
  openLink: (linkName: string) => void;
}

export interface SendOptions {
  /** Runs once the server has taken the answers, in place of whatever the flow has next. */
  leave?: () => void;
}

interface FlowStep extends StepSettings {
  answers: Answers;
  /** With what was set since the last render. */
  getAnswers: () => Answers;
  setFieldValue: (path: string, value: unknown) => void;
  /** What the server refused, until the customer changes it. */
  rejections: SchemaErrors;
  send: (answers: Answers, options?: SendOptions) => Promise<boolean>;
  /** `goOn` runs once the server has forgotten the answers, also after a second try. */
  startOver: (goOn?: () => void) => Promise<boolean>;
  /** The field to bring into view. Each request is a new object. */
  revealed: { name: string } | undefined;
  reveal: (name: string) => void;
}

interface Draft {
  step: string;
  answers: Answers;
  rejections: SchemaErrors;
  revealed?: { name: string };
}

/**
 * By flow, what was typed into a step that the customer has closed unsent. It may hold a tax
 * number, so it lives in memory only.
 */
const drafts = new Map<string, Draft>();
onAccountChange(() => drafts.clear());

const FlowStepContext = createContext<FlowStep | undefined>(undefined);

export const useFlowStep = () => useRequiredContext(FlowStepContext, 'FlowStepProvider');

/** Holds a step's answers for all of its pages, until the step is over. */
export function FlowStepProvider({
  children,
  ...settings
}: StepSettings & { children: ReactNode }) {
  const { flow, accountCountry } = settings;
  const schema = flow.next?.data_schema;
  const machine = useKycFlowsMachine();
  const { showSubmissionAlert } = useKycFlowsAlert();
  const blank: Draft = { step: flow.title, answers: getDefaultAnswers(schema), rejections: {} };
  const orBlank = (kept: Draft) => (kept.step === flow.title ? kept : blank);
  const [shown, setShown] = useState(drafts.get(flow.name) ?? blank);
  // A field may set its answer and submit in one go.
  const latest = useRef(shown);

  const standsAt = useLatestCallback((title: string) => title === flow.title);

  function change(getChanges: (draft: Draft) => Partial<Draft>) {
    const draft = orBlank(latest.current);
    latest.current = { ...draft, ...getChanges(draft) };
    drafts.set(flow.name, { ...latest.current, revealed: undefined });
    setShown(latest.current);
  }

  const findField = (name: string) =>
    name
      .split('.')
      .reduce<DataProperty | undefined>(
        (parent, key) => parent?.properties?.[key] ?? parent?.items,
        schema,
      );

  function getFallbackLabel(name: string) {
    const field = findField(name);
    return field && getFieldName({ name, field });
  }

  // What didn't get through is corrected or sent again, but a code is typed anew: that sends it.
  const withoutCode = (answers: Answers, name: string) =>
    findField(name)?.format === 'otp' ? setAnswer(answers, name, undefined) : answers;

  async function attempt(
    request: () => Promise<SubmitOutcome>,
    onAccepted?: () => void,
  ): Promise<boolean> {
    const outcome = await request();
    if (outcome.status === 'accepted') onAccepted?.();
    if (outcome.status !== 'failed') return outcome.status === 'accepted';
    const { errors } = outcome;
    change((draft) => ({
      answers: Object.keys(draft.answers).reduce(withoutCode, draft.answers),
      rejections: Object.fromEntries(errors.map(({ field }) => [field, 'rejected'])),
    }));
    showSubmissionAlert({
      errors,
      countryCode: accountCountry,
      getFallbackLabel,
      // A poll may move the flow on behind the alert, to a step that these answers are not for.
      onRetry: () => standsAt(flow.title) && attempt(request, onAccepted),
    });
    return false;
  }

  const { answers, rejections, revealed } = orBlank(shown);
  const step: FlowStep = {
    ...settings,
    answers,
    rejections,
    revealed,
    getAnswers: () => cleanAnswers(schema, orBlank(latest.current).answers),
    setFieldValue: (path, value) =>
      change((draft) => ({
        answers: setAnswer(draft.answers, path, value),
        rejections: { ...draft.rejections, [path]: undefined },
      })),
    reveal: (name) => change(() => ({ revealed: { name } })),
    send: (sent, { leave } = {}) =>
      attempt(
        () => machine.submit(sent, { isLeaving: Boolean(leave) }),
        () => {
          // A step that comes round again, such as a test, starts empty.
          change(() => blank);
          leave?.();
        },
      ),
    startOver: (goOn) =>
      attempt(machine.startOver, () => {
        change(() => blank);
        goOn?.();
      }),
  };
  return <FlowStepContext value={step}>{children}</FlowStepContext>;
}
