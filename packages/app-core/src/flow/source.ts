import { type Flow, FlowNode, untracked } from './graph';

export interface Activation {
  /** Reading the value starts the outside subscription, which then lasts until observers leave. */
  activateOnGet?: boolean;
  activateImmediately?: boolean;
}

export type SourceSettings<Value> = Activation & {
  subscribe: (emit: (value: Value) => void) => () => void;
} & ({ initial: Value } | { getCurrentValue: () => Value });

class SourceNode<Value> extends FlowNode<Value> {
  private end: (() => void) | undefined;

  constructor(private readonly settings: SourceSettings<Value>) {
    super();
    if ('initial' in settings) this.adopt(settings.initial);
    if (settings.activateImmediately) this.start();
  }

  override refresh(): void {
    if (this.end) return;
    if (this.settings.activateOnGet) this.start();
    else this.readCurrentValue();
  }

  protected override start(): void {
    if (this.end) return;
    let isOpen = true;
    const end = untracked(() =>
      this.settings.subscribe((value) => {
        if (isOpen) this.emit(value);
      }),
    );
    this.end = () => {
      isOpen = false;
      end();
    };
    this.readCurrentValue();
  }

  protected override stop(): void {
    if (this.settings.activateImmediately) return;
    this.end?.();
    this.end = undefined;
  }

  private readCurrentValue(): void {
    const { settings } = this;
    if ('getCurrentValue' in settings) this.adopt(untracked(settings.getCurrentValue));
  }

  private emit(value: Value): void {
    // An outside store may have changed the very record that it gave before.
    this.publish(value, typeof value === 'object' || undefined);
  }
}

/** A flow fed from outside. The outside subscription lasts as long as somebody observes it. */
export const source$ = <Value>(settings: SourceSettings<Value>): Flow<Value> =>
  new SourceNode(settings);
