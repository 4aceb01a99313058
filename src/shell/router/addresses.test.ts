import '../startup/modules';
import { getPathFromState, getStateFromPath } from './addresses';

test.each([
  ['/account/preferences/language/?from=mail', true, '/account/preferences/language'],
  ['/account', false, '/'],
  ['/sign-in', false, '/sign-in'],
  ['/sign-in', true, '/'],
  ['/portfolio', false, '/portfolio'],
  ['/nowhere', true, '/'],
])('%s, signed in %s, ends at %s', (path, isSignedIn, end) => {
  expect(getPathFromState(getStateFromPath(path, isSignedIn))).toBe(end);
});

test('a step within a flow keeps its parameters out of the address', () => {
  const step = { name: 'CreateNewPassword', params: { key: 'secret' } };
  const routes = [{ name: 'HomeTabs' }, { name: 'SignInRouter', state: { routes: [step] } }];
  expect(getPathFromState({ routes })).toBe('/sign-in');
});
