/*
 * Keeps track of where each customer stands in each flow and moves them along its steps.
 * `Progress.of` is the way in: it finds or creates the stored place, passes waits that have ended
 * and returns an object that reads and changes that place. Submitting, receiving documents,
 * rejecting and restarting all end in `enter`, which records the step and the time. Conditions and
 * next steps are worked out from the current answers, so these must be stored before moving on.
 */
import { cleanAnswers, validateAnswers } from '@frontend/kyc-flows/answers';
import type {
  DocumentVerification,
  KycAnswers,
  KycDataSchema,
  KycFlow,
} from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import { sparseState } from '../../core/sparse';
import { worldState } from '../../core/world';
import {
  COMPLETED,
  type FlowDefinition,
  forRun,
  type Resident,
  type Run,
  type Step,
} from './defineFlow';
import type { StoredDocument } from './documents';

/**
 * The mutable record behind a `Progress`. It outlives that object, which is made anew on each call
 * of `of`.
 */
interface Place {
  /** What `givenTo` said when it began. */
  origin: true | string;
  /** None once the flow is completed. */
  step: Step | undefined;
  /**
   * In the milliseconds of the world's clock; waits are measured from here.
   */
  enteredAt: number;
  answers: KycAnswers;
  /**
   * Counts each advance to the same or an earlier step, and each restart. A rejection leaves it
   * alone.
   */
  retakes: number;
  /** Those sent for this flow, oldest first. */
  documents: StoredDocument[];
}

/** As a backend writes it that has a `null` for whatever a question lacks. */
function writeNulls(schema: KycDataSchema | undefined): object | undefined {
  // Spread before the schema, so a null only stands where the schema has no such key. Nested
  // properties are treated the same way, but the `items` of a list are left as they are.
  const lacking = { const: null, default: null, dependsOn: null, oneOf: null, pattern: null };
  const questions = Object.entries(schema?.properties ?? {});
  return (
    schema && {
      ...lacking,
      ...schema,
      properties: questions.length
        ? Object.fromEntries(questions.map(([name, question]) => [name, writeNulls(question)]))
        : null,
    }
  );
}

const placesState = worldState(() => new Map<string, Place>());

/** Where one customer stands in one flow, and the ways on from there. */
export class Progress {
  private constructor(
    readonly flow: FlowDefinition,
    private readonly resident: Resident,
    private readonly place: Place,
  ) {}

  /** Nothing for a customer who is not given the flow. Waits that have ended are passed. */
  static of(resident: Resident, flow: FlowDefinition): Progress | undefined {
    const origin = flow.givenTo(resident);
    const places = placesState(resident.world);
    const key = `${resident.customer.accountId}/${flow.name}`;
    // Forgets the place, so a customer who is given the flow again later starts from the
    // beginning.
    if (origin === false) return void places.delete(key);
    const known = places.get(key);
    // A different origin also starts over, dropping answers and documents. This happens when
    // `givenTo` changes from true to a title, for instance.
    const isNew = known?.origin !== origin;
    const place = isNew
      ? { origin, step: undefined, enteredAt: 0, answers: {}, retakes: 0, documents: [] }
      : known;
    const progress = new Progress(flow, resident, place);
    // Entering needs the `Progress`, because the conditions of the steps read its run. A named
    // step whose condition fails is passed over for the next one that fits.
    if (isNew) progress.enter(progress.stepFrom(origin === true ? 0 : progress.indexOf(origin)));
    places.set(key, place);
    progress.passWaits();
    return progress;
  }

  get step() {
    return this.place.step;
  }

  get enteredAt() {
    return this.place.enteredAt;
  }

  get status() {
    // A step that names no status is open, and no step at all means the flow is completed.
    return this.step ? (this.step.status ?? 'open') : COMPLETED;
  }

  /**
   * Made anew on each read, so a run that was taken earlier doesn't see answers stored since.
   */
  get run(): Run {
    const { world, customer } = this.resident;
    return { world, customer, answers: this.place.answers, retakes: this.place.retakes };
  }

  /** The flow as the app is told of it. */
  describe(): KycFlow {
    // Once the flow is completed there is no step, so the title falls back to the flow's name.
    const { step, run, status } = this;
    const { name, type, modality } = this.flow;
    const verifications = this.verifications();
    const schema = forRun(step?.schema, run);
    return {
      name,
      type,
      modality,
      status,
      title: step?.title ?? name,
      context: forRun(step?.context, run),
      next: {
        data_schema: sparseState(run.world).isOn ? writeNulls(schema) : schema,
        ui_schemas: forRun(step?.ui, run),
        user_action: step?.userAction,
        ...(verifications.length > 0 && { document_verifications: { verifications } }),
      },
    };
  }

  /** A step that only waits takes no answers, so a repeat of the last submission does no harm. */
  submit(given: KycAnswers): void {
    const { step, run } = this;
    if (!step || this.status !== 'open') return;
    const schema = forRun(step.schema, run);
    const answers = cleanAnswers(schema, given);
    const broken = [
      ...validateAnswers(schema, answers).map(({ field, error }) => ({ field, msg: error })),
      ...this.neededDocuments().map((field) => ({ field, msg: 'required' })),
    ];
    // New answers override old ones, and `refuse` sees them merged, so it can judge a field
    // together with one from an earlier step.
    const allAnswers = { ...run.answers, ...answers };
    // The step's own check runs only if the schema and the documents raise nothing.
    const first = broken[0] ?? step.refuse?.({ ...run, answers: allAnswers });
    if (first) {
      const refusal = new Refusal('Invalid arguments', first);
      // The first error goes in through the constructor, and the others are added behind it in the
      // same form.
      refusal.errors.push(...broken.slice(1).map((entry) => ({ type: refusal.message, ...entry })));
      throw refusal;
    }
    // Stored only after all checks, so a refused submission changes nothing, and before advancing,
    // because `next` and `when` read the answers.
    this.place.answers = allAnswers;
    this.advance();
  }

  receive(sides: StoredDocument[]): void {
    this.place.documents.push(...sides);
    const properties = Object.values(forRun(this.step?.schema, this.run)?.properties ?? {});
    // A step with other questions waits for `submit`, even when its documents are complete.
    const asksMore = properties.some(({ type }) => type !== 'document');
    if (!asksMore && this.neededDocuments().length === 0) this.advance();
  }

  /**
   * `at` is when the next step begins. For a wait that ended in the past, that is earlier than
   * now.
   */
  advance(at = this.resident.world.now()): void {
    const { step } = this;
    if (!step) return;
    const here = this.flow.steps.indexOf(step);
    const title = forRun(step.next, this.run);
    const index = title ? this.indexOf(title) : here + 1;
    // Staying on the same step counts as well, as when a new code is requested.
    if (index <= here) this.place.retakes += 1;
    this.enter(this.stepFrom(index), at);
    if (this.step) return;
    // Completing the flow settles documents still in review; those that failed keep their status.
    for (const document of this.undecidedDocuments()) document.status = 'VERIFIED';
    this.flow.onCompleted?.(this.run);
  }

  reject(type: string, remarks: string[]): void {
    const { steps } = this.flow;
    // Includes the current step. A completed flow gives an empty list, so there is nothing to
    // reject.
    const before = steps.slice(0, this.step ? steps.indexOf(this.step) + 1 : 0);
    // The step's own target comes first, then the nearest step up to here that asks for documents.
    const title = this.step?.rejected ?? before.findLast(({ documents }) => documents)?.title;
    if (!title) throw new Refusal('Nothing to reject');
    for (const document of this.undecidedDocuments()) {
      document.status = 'FAILED';
      document.reason = { document_type: document.type_code, type, remarks };
    }
    this.enter(this.stepFrom(this.indexOf(title)));
  }

  /** A wait, such as a lock or a review, can't be escaped by starting over. */
  restart(): void {
    if (this.status !== 'open') throw new Refusal('Invalid state');
    this.place.answers = {};
    // A verdict on them was about the answers, too.
    this.place.documents = [];
    // Raised and not reset, so a step can still tell that this isn't the first attempt.
    this.place.retakes += 1;
    this.enter(this.stepFrom(0));
  }

  neededDocuments(): string[] {
    const needed = this.verifications().filter(({ status }) => status === 'needed');
    return needed.map(({ document_type }) => document_type);
  }

  private verifications(): DocumentVerification[] {
    return (this.step?.documents ?? []).map((document_type) => {
      // Only the latest document of a type counts: one that failed followed by one in review gives
      // `pending`, so it isn't asked for again.
      const last = this.place.documents.findLast(({ type_code }) => type_code === document_type);
      if (!last || last.status === 'FAILED')
        return { document_type, status: 'needed', reason: last?.reason };
      return { document_type, status: last.status === 'VERIFIED' ? 'completed' : 'pending' };
    });
  }

  private undecidedDocuments() {
    return this.place.documents.filter(({ status }) => status === 'REVIEW');
  }

  private passWaits(): void {
    for (;;) {
      // A step without a wait, or a completed flow, never ends by time, and this is what stops the
      // loop.
      const waitMs = forRun(this.step?.waitMs, this.run) ?? Number.POSITIVE_INFINITY;
      const endsAt = this.place.enteredAt + waitMs;
      if (endsAt > this.resident.world.now()) return;
      // The next step starts when this wait ended, not now. Two waits of 3,000 ms entered at 0 end
      // at 3,000 and 6,000, so a look at 7,000 passes both.
      this.advance(endsAt);
    }
  }

  private enter(step: Step | undefined, at = this.resident.world.now()): void {
    this.place.step = step;
    this.place.enteredAt = at;
  }

  private stepFrom(index: number): Step | undefined {
    // A step without a condition fits. Past the last step the slice is empty, and undefined means
    // completed.
    return this.flow.steps.slice(index).find(({ when }) => when?.(this.run) ?? true);
  }

  /**
   * Completion maps to the index just past the last step. If titles repeat, the first one is
   * found, and an unknown title throws.
   */
  private indexOf(title: string): number {
    const { steps, name } = this.flow;
    const index =
      title === COMPLETED ? steps.length : steps.findIndex((step) => step.title === title);
    if (index < 0) throw new Error(`The flow "${name}" has no step "${title}"`);
    return index;
  }
}
