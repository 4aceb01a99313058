/*
 * Checks how a guard's layout is divided into screens, by counting the children of each resulting
 * screen, and that a mixed layout throws. Schemas are rendered against stub components, so only
 * the structure is tested.
 */
import type { UiNode } from '@frontend/kyc-flows';
import { translationDelegator } from '../translationDelegator';
import { getKycGuardSchemaUI } from './guardScreens';

const text: UiNode = { type: 'text', value: 'Hello' };
const screen: UiNode = { type: 'screen', props: { hideContinue: true }, children: [text] };

/**
 * Answers to whatever component name is asked for with a component that draws nothing, so the
 * tests need not list the names a schema uses.
 */
const Components = new Proxy({}, { get: () => () => null });

/**
 * The smallest set of options getKycGuardSchemaUI needs. Only the layout varies between the tests.
 */
const screensOf = (layout: UiNode | UiNode[] | undefined) =>
  getKycGuardSchemaUI({
    uiSchema: { 'ui:layout': layout },
    Components,
    translationDelegator,
    logicValues: {},
  });

// Each row pairs a layout with the number of children expected in each screen. No layout gives one
// empty screen, a lone screen node stays one screen, two loose texts share a single screen, and
// three screens stay three.
test.each([
  [undefined, [0]],
  [screen, [1]],
  [[text, text], [2]],
  [
    [screen, screen, screen],
    [1, 1, 1],
  ],
])('a guard’s layout is split into screens (%#)', (layout, sizes) => {
  expect(screensOf(layout).map(({ children }) => children.length)).toEqual(sizes);
});

// toThrow with a string looks for it within the message, so this wording has to stay in the error
// that toScreens throws.
test('a layout that mixes screens with other nodes is refused', () => {
  expect(() => screensOf([screen, text])).toThrow('either no screens or all screens');
});
