import type { DeferredComponent } from '@frontend/app-core';
import type * as features from '../../features';
import type { KeysOf, ValuesAt } from '../navigation';

/** A place on a screen for what features above it have to show there. */
export interface Slot<Props = unknown> {
  /** Never there: it carries the type. */
  props?: [Props];
}

/** The parts get the props that it names. */
export const slot = <Props extends object>(): Slot<Props> => ({});

/** The `slots` of each feature. */
type Tables = ValuesAt<(typeof features)[keyof typeof features], 'slots'>;

export type SlotName = KeysOf<Tables>;

export type SlotProps<Name> = ValuesAt<Tables, Name> extends Slot<infer Props> ? Props : never;

export interface Part<Props> {
  /** Its place among the slot's parts, the lowest first. */
  order?: number;
  /** It is drawn only where this holds. */
  when?: (props: Props) => boolean;
  component: DeferredComponent<Props>;
}

export type Parts = { [Name in SlotName]?: Part<SlotProps<Name>> };
