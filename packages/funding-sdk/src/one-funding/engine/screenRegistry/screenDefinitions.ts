import type { StateValue } from 'xstate';
import type { RouteDescriptor } from '../../context/routes';
import { ROADS } from '../flowTable/roads';
import { ScreenLayer, type ScreenRow } from '../flowTable/types';
import { toDotNotation, toStateValue } from '../rules/stateValues';

/** The two children of an auto-proceeding state: the one that decides, and the one that is seen. */
export const DECIDING = 'initAutoBackOrSettle';
export const SETTLED = 'settled';

export interface ScreenDefinition {
  /** Where only the screen is known, the first is assumed. */
  stateValue: StateValue[];
  layer: ScreenLayer;
  isPassing: boolean;
  getRouteUid: (route: RouteDescriptor) => string;
}

export type NamedScreenDefinition = ScreenDefinition & { name: string };

export const DEFAULT_GET_ROUTE_UID = ({ screenName }: RouteDescriptor) => screenName;

export const SCREEN_ROWS = ROADS.flatMap(({ screens }) => Object.entries(screens));

/**
 * An auto-proceeding state is only on screen in its settled child: "deposit.fiat" would give `{
 * deposit: { fiat: 'settled' } }`.
 */
const getStateValues = ({ state, isAutoProceeding }: ScreenRow) =>
  [state].flat().map((path) => toStateValue(isAutoProceeding ? `${path}.${SETTLED}` : path));

export const SCREEN_DEFINITIONS_SANS_HOOKS: Record<string, ScreenDefinition> = {};
// A name may occur in several rows. Its state values add up in row order, while the layer,
// `isPassing` and `getRouteUid` are those of the last row.
for (const [name, row] of SCREEN_ROWS) {
  SCREEN_DEFINITIONS_SANS_HOOKS[name] = {
    stateValue: [
      ...(SCREEN_DEFINITIONS_SANS_HOOKS[name]?.stateValue ?? []),
      ...getStateValues(row),
    ],
    layer: row.layer ?? ScreenLayer.Main,
    isPassing: row.isPassing ?? false,
    getRouteUid: row.getRouteUid ?? DEFAULT_GET_ROUTE_UID,
  };
}

export const ScreenName: Readonly<Record<string, string>> = Object.fromEntries(
  SCREEN_ROWS.map(([name]) => [name, name]),
);

/**
 * Keys begin with a dot, as in ".deposit.fiat.settled". If two screens name the same state, the
 * later one takes the key.
 */
export const SCREEN_DEFINITIONS_BY_STATE_IN_DOT_NOTATION: Record<string, NamedScreenDefinition> =
  Object.fromEntries(
    Object.entries(SCREEN_DEFINITIONS_SANS_HOOKS).flatMap(([name, definition]) =>
      definition.stateValue.map((value) => [toDotNotation(value), { ...definition, name }]),
    ),
  );

export const getScreenDefinition = {
  ByStateValue: (value: StateValue): NamedScreenDefinition | undefined =>
    SCREEN_DEFINITIONS_BY_STATE_IN_DOT_NOTATION[toDotNotation(value)],
  // An unknown name still gives an object, holding nothing but that name, so callers must expect
  // the other fields to be absent.
  ByScreenName: (name: string): Partial<ScreenDefinition> & { name: string } => ({
    ...SCREEN_DEFINITIONS_SANS_HOOKS[name],
    name,
  }),
};

/** They only decide where to go next, while the screen before stays. */
export const STATE_VALUES_WITHOUT_SCREEN: StateValue[] = [
  'notStarted',
  'closed',
  'deposit.initDepositAutoSelectedMethod.init',
  'deposit.initDepositSpecificMethod.init',
  ...SCREEN_ROWS.flatMap(([, { state, isAutoProceeding }]) =>
    isAutoProceeding ? [state].flat().map((path) => `${path}.${DECIDING}`) : [],
  ),
  'deposit.crypto.init.autoTarget',
  'deposit.fiat.init.autoTarget',
  'withdrawal.crypto.init.autoTarget',
  'withdrawal.fiat.init.autoTarget',
].map(toStateValue);
