/*
 * Drives a stack router with the iPhone's wrapping through lists of route names, without mounting
 * a navigator. It checks which routes come out as full-screen modals, and which are left once the
 * route names shrink as they do at a sign-out.
 */
import { CommonActions, StackRouter } from '@react-navigation/native';
import { registerFeatures, screen, sheet, stack } from '../registry';
import { getPlacement, openAboveSheets } from './aboveSheets.ios';

const screens = async () => ({ screens: {} });
const routes = {
  root: { Home: screen(), Flow: stack(), Sheet: sheet(), Help: screen(), Article: screen() },
  Flow: { Form: screen(), Question: sheet() },
};
// Route kinds are looked up in the registry by navigator and name, so `Sheet` counts as a sheet
// only after this.
registerFeatures({ test: { feature: { routes, screens } } });

const routeNames = Object.keys(routes.root);
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const router = openAboveSheets('root', StackRouter({}));

/** The root with these routes, one after the other. A flow has a sheet open where it is asked for one. */
function open(...names: string[]) {
  let state = router.getInitialState(options);
  for (const name of names) {
    const next = router.getStateForAction(
      state,
      CommonActions.navigate(name.split('/')[0] ?? ''),
      options,
    );
    if (!next) throw new Error(`${name} is no route`);
    // The answer to an action may be a partial state. Rehydrating completes it, so that it can
    // serve as the state for the next name.
    state = router.getRehydratedState(next, options);
    // `Question` has to stand second: the first route of a stack never counts as presented.
    const nested = { routes: [{ name: 'Form' }, { name: 'Question' }] };
    if (name.endsWith('/Question')) {
      const routes = state.routes.map((route) =>
        route.name === 'Flow' ? { ...route, state: nested } : route,
      );
      state = { ...state, routes };
    }
  }
  return state;
}

// Each list of placements begins with `Home`, the initial route, and so is one longer than its
// list of names.
test.each([
  [
    ['Flow', 'Help'],
    ['card', 'card', 'card'],
  ],
  [
    ['Sheet', 'Help', 'Article'],
    ['card', 'card', 'fullScreenModal', 'fullScreenModal'],
  ],
  [
    ['Flow/Question', 'Help', 'Article'],
    ['card', 'card', 'fullScreenModal', 'fullScreenModal'],
  ],
])('%j opens above each sheet that is there', (names, placements) => {
  const { routes } = open(...names);
  expect(routes.map((route) => getPlacement(route).presentation)).toEqual(placements);
});

test('what stands above a sheet leaves with the flow that held it', () => {
  const signedOut = (state: ReturnType<typeof open>) =>
    router
      .getStateForRouteNamesChange(state, {
        ...options,
        routeNames: ['Home', 'Help', 'Article'],
        routeKeyChanges: [],
      })
      .routes.map(({ name }) => name);
  // `Flow` goes with its name, which leaves Home, Help and Article. Help, now at index 1, is
  // marked as above a sheet but has none below it any more, so the routes are cut there.
  expect(signedOut(open('Flow/Question', 'Help', 'Article'))).toEqual(['Home']);
  expect(signedOut(open('Flow', 'Help', 'Article'))).toEqual(['Home', 'Help', 'Article']);
});
