import type {
  KycAnswers,
  KycDataSchema,
  KycFlow,
  KycFlowContext,
  KycFlowStatus,
  KycUserAction,
  UiSchemaVariants,
} from '@frontend/zweb-internal-handlers';
import type { CustomerCall } from '../../core/answer';
import { defineSituations } from '../../core/situations';

export type Resident = Pick<CustomerCall, 'world' | 'customer'>;

/** One customer in one flow. */
export interface Run extends Resident {
  /** Those of all steps so far. */
  answers: KycAnswers;
  /** How often the flow has been started over or sent back to an earlier step. */
  retakes: number;
}

/** The same for everybody, or told from the run. */
export type PerRun<Value> = Value | ((run: Run) => Value);

/** In place of a step's title: the flow's end. */
export const COMPLETED = 'completed';

export const REVIEW_MS = 20_000;
export const DAY_MS = 86_400_000;

export interface Step {
  /** The app chooses its own layout by it, when the step brings no `form`. */
  title: string;
  /** The step is passed over unless this holds. */
  when?: (run: Run) => boolean;
  /** Only an open step, the default, takes answers. Any other waits for the clock or a control. */
  status?: Exclude<KycFlowStatus, 'completed'>;
  /** What it asks; answers are checked against it. */
  schema?: PerRun<KycDataSchema>;
  /** By target: "form", "modal" or "banner". */
  ui?: PerRun<Record<string, UiSchemaVariants>>;
  /** Types of document. A step that asks for nothing else is done once all have been sent. */
  documents?: readonly string[];
  userAction?: KycUserAction;
  context?: PerRun<KycFlowContext>;
  /** In the profile for as long as the customer stands here. */
  tags?: readonly string[];
  /** After so long it is done by itself. */
  waitMs?: PerRun<number>;
  /** A rule beyond the schema: gives the answer that breaks it. The run has the new answers. */
  refuse?: (run: Run) => { field: string; msg: string } | undefined;
  /** The title of the step that follows, or `COMPLETED`; otherwise the next in the list. */
  next?: PerRun<string | undefined>;
  /** Where a rejection leads; otherwise back to the last step with documents. */
  rejected?: string;
}

export interface FlowDefinition extends Pick<KycFlow, 'name' | 'type' | 'modality'> {
  /**
   * Who gets the flow: true from its first step, a title from that step, `COMPLETED` for those who
   * have it behind them. When this changes for a customer, their progress starts over.
   */
  givenTo: (resident: Resident) => boolean | string;
  steps: readonly Step[];
  /** Until it is completed. By default, a blocking flow does. */
  barsTrading?: boolean;
  /** What a customer has who has completed it. */
  grants?: { tags?: readonly string[]; mifidProduct?: string };
  /** From `defineSituations`, for the situations that `givenTo` asks about. */
  situations?: Record<string, string>;
  onCompleted?: (run: Run) => void;
}

export const defineFlow = <Flow extends FlowDefinition>(flow: Flow) => flow;

export const forRun = <Value>(value: PerRun<Value>, run: Run): Value =>
  value instanceof Function ? value(run) : value;

/** For a flow that is given in some situations only, each with its sentence. */
export function givenIn<Name extends string>(table: Record<Name, string>) {
  const { situations, isIn } = defineSituations(table);
  const names = Object.keys(table) as Name[];
  return {
    situations,
    givenTo: (resident: Resident) => names.some((name) => isIn(resident, name)),
  };
}

/** Asked of a customer who has an account, and who can't trade until it is done. */
export const BLOCKING = { type: 'remediation', modality: 'blocking' } as const;
/** Asked of a customer who has an account, and may put it off. */
export const POSTPONABLE = { type: 'remediation', modality: 'non-blocking' } as const;
/** Opens something new, and closes nothing meanwhile. */
export const APPLICATION = { type: 'onboarding', modality: 'non-blocking' } as const;

/** Somebody looks at what was sent. */
export const review = (title: string): Step => ({ title, status: 'pending', waitMs: REVIEW_MS });
