/*
 * Checks how method configuration is looked up, which source decides whether a method is disabled,
 * and how rollout entries and raw documents are handled. The logger is mocked so that warnings can
 * be counted, and the cases run against the real static table. The first test fixes the precedence
 * of all places in the document, on which the others build.
 */
import {
  FALLBACK as F,
  METHOD_NAMES,
  type MethodsConfigDocument,
  FALLBACK_OBSOLETE as O,
} from '../constants';
import type { MethodConfigSources } from '../types';
import {
  createMethodConfigResolver,
  extractByModeAndAssetAndMethodName,
  getMethodConfig,
  parseFundingMethodsConfigs,
} from './methodConfig';

const mockWarn = jest.fn();
jest.mock('@frontend/logger', () => ({
  getLogger: () => ({ warn: (text: string) => mockWarn(text) }),
}));

const [M, A, N] = ['deposit', 'BTC', METHOD_NAMES.PAYPAL];
const query = { mode: M, asset: A, method: N };

test('each of the thirteen entries overwrites all before it, and wildcards are not mixed', () => {
  // Listed from the weakest to the strongest. Moving a row here means that existing documents
  // would resolve differently.
  const places = [
    [F, A, N],
    [O, A, N],
    [F, F, N],
    [O, O, N],
    [F, A, F],
    [O, A, O],
    [M, F, N],
    [M, O, N],
    [M, F, F],
    [M, O, O],
    [M, A, F],
    [M, A, O],
    [M, A, N],
  ];
  // Starts with an entry that mixes both wildcard spellings in one path. It must never show up in
  // a result, and the strict comparison below would reveal its extra field.
  const document: MethodsConfigDocument = { [F]: { [O]: { [N]: { mixed: true } } } };
  places.forEach(([mode = '', asset = '', method = ''], step) => {
    // Adds one place and keeps the earlier ones, so each step shows that the new entry beats
    // everything already written.
    document[mode] = {
      ...document[mode],
      [asset]: { ...document[mode]?.[asset], [method]: { step } },
    };
    expect(extractByModeAndAssetAndMethodName(document, query)).toEqual({ step });
  });
});

const flagSays = (disabled: boolean) => ({ [M]: { [A]: { [N]: { disabled } } } });
/**
 * Answers the same for any query, so these cases test only who is asked.
 */
const resolverSays = (disabledByGate: boolean) => () => ({ disabledByGate });

test.each<[string, MethodConfigSources, boolean]>([
  ['nothing', {}, false],
  [
    'the service alone, once enabled',
    { statsigEnabled: true, ldFlagValue: flagSays(true), resolveMethodConfig: resolverSays(false) },
    false,
  ],
  [
    'the flag before the service',
    { ldFlagValue: flagSays(false), resolveMethodConfig: resolverSays(true) },
    false,
  ],
  ['the flag, without a resolver', { statsigEnabled: true, ldFlagValue: flagSays(true) }, true],
  [
    'the service, where the flag is silent',
    { ldFlagValue: { withdraw: {} }, resolveMethodConfig: resolverSays(true) },
    true,
  ],
])('who decides: %s', (_name, sources, disabled) => {
  // The query says XBT while the flag is filed under BTC, so the cases also prove that the asset
  // name is modernised first. The processing time comes from the static table and must survive
  // whichever source decides.
  expect(getMethodConfig(sources, { ...query, asset: 'XBT' })).toEqual({
    disabled,
    processingTime: 'Common.ProcessingTime.NearInstant',
  });
});

test.each([
  [{ gate: 'open' }, false],
  [{ gate: 'shut' }, true],
  [{ experiment: 'trial', enabledVariants: ['a'] }, false],
  [{ experiment: 'trial', enabledVariants: ['b'] }, true],
  [{ experiment: 'trial' }, true],
])('the rollout %j disables: %s', (entry, disabled) => {
  // The customer is always in variant "a" and only the gate "open" passes. An experiment that
  // lists no variants therefore disables the method.
  const resolveMethodConfig = createMethodConfigResolver(
    { [F]: { [F]: { [N]: entry } } },
    { checkGate: (gate) => gate === 'open', getVariant: () => 'a' },
  );
  expect(getMethodConfig({ resolveMethodConfig }, query).disabled).toBe(disabled);
});

test('a document that the parser refuses is taken as it came, with a warning for each experiment without variants', () => {
  // Only c earns a warning: d has the key, though its list is empty, and e is not a record at all.
  const raw = {
    a: { b: { c: { experiment: 'x' }, d: { experiment: 'x', enabledVariants: [] }, e: 1 } },
  };
  expect(parseFundingMethodsConfigs([raw])).toBeUndefined();
  // A parser that returns text counts as refusing, and the very same raw object comes back rather
  // than a copy.
  expect(parseFundingMethodsConfigs(raw, () => 'no record')).toBe(raw);
  expect(mockWarn.mock.calls).toEqual([
    [
      '"experiment" present without "enabledVariants" at ["a"]["b"]["c"] — method will be disabled for all variants',
    ],
  ]);
});
