/*
 * Checks the pure helpers that rewrite a navigation stack, and the rule that turns a route name
 * into its text prefix.
 */
import { intlPrefixForRoute } from '../intlPrefixForRoute';
import { dropRoutes, placeAbove } from './stackEdits';

/**
 * The last route is the focused one, so comparing whole stacks also checks that the index was
 * recomputed.
 */
const stack = (...names: string[]) => ({
  index: names.length - 1,
  routes: names.map((name) => ({ name })),
});

test('routes leave a stack, unless none would remain', () => {
  // Three routes become two, and the index drops from 2 to 1.
  expect(dropRoutes(stack('Home', 'SignUp', 'Flow'), ['SignUp'])).toEqual(stack('Home', 'Flow'));
  expect(dropRoutes(stack('SignUp'), ['SignUp'])).toBeUndefined();
});

// In the first case SignUp stood above Home and is replaced, while Lock below stays. In the second
// Home is absent, so a fresh Home goes under Next.
test.each([
  [stack('Lock', 'Home', 'SignUp'), stack('Lock', 'Home', 'Next')],
  [stack('SignUp'), stack('Home', 'Next')],
])('a route goes directly above another', (before, after) => {
  expect(placeAbove(before, 'Home', { name: 'Next' })).toEqual(after);
});

// A leading 'Onboarding' is not repeated, and a run of capitals stays one word: IDCard gives
// IDCARD. An explicit prefix is split by dots.
test.each([
  ['OnboardingUploadDocument', undefined, 'ONBOARDING.UPLOAD_DOCUMENT'],
  ['AccountClosureConfirmation', undefined, 'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION'],
  ['OnboardingUploadIDCard', undefined, 'ONBOARDING.UPLOAD_IDCARD'],
  ['AccountClosureReasons', 'AccountClosure', 'ACCOUNT.CLOSURE.REASONS'],
])('the texts of the route %s', (route, prefix, expected) => {
  expect(intlPrefixForRoute(route, prefix)).toBe(expected);
});
