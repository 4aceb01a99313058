import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { NavigationRouteContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { createGatewayHeaders, isUatHost } from './environment';
import { useTrackChatSupportLaunched, useTrackSupportArticleSearched } from './tracking';

const onRoute = ({ children }: { children: ReactNode }) => (
  <NavigationRouteContext value={{ key: '1', name: 'Borrow', params: undefined }}>
    {children}
  </NavigationRouteContext>
);

test('an event names the page, the screen that led there, and what it adds itself', () => {
  const searched = jest.spyOn(trackingPlan, 'supportArticleSearched');
  const launched = jest.spyOn(trackingPlan, 'chatSupportLaunched');
  const search = renderHook(() => useTrackSupportArticleSearched(), { wrapper: onRoute });
  const track = search.result.current;
  search.rerender();
  expect(search.result.current).toBe(track);
  void track('late deposit');
  const page = { url: '', path: 'Borrow', referrer: 'Consumer - Borrow' };
  const untitled = { ...page, title: 'Consumer - ', label: '' };
  expect(searched).toHaveBeenCalledWith({ ...untitled, searchTerm: 'late deposit' });

  const article = { articleTitle: 'Loans', articleUrl: 'https://support.vorlan.example/loans' };
  const chat = renderHook(() => useTrackChatSupportLaunched(article), { wrapper: onRoute });
  void chat.result.current('Help');
  expect(launched).toHaveBeenCalledWith({
    ...page,
    url: article.articleUrl,
    title: 'Consumer - Loans',
    label: 'Loans',
  });
});

test.each([
  ['https://vorlan.example', false],
  ['https://web.uat.vorlan.example', true],
  ['https://vorlan.example/a.uat.b', true],
  ['https://accept-vorlan.example', true],
  [undefined, false],
])('the host %p belongs to the acceptance tests: %p', (url, expected) => {
  expect(isUatHost(url, 'accept-')).toBe(expected);
});

test('the gateway gets only the headers that are set', () => {
  expect(createGatewayHeaders('', undefined)).toEqual({});
  expect(createGatewayHeaders('id')).toEqual({ 'CF-Access-Client-Id': 'id' });
  expect(createGatewayHeaders('', 'secret')).toEqual({ 'CF-Access-Client-Secret': 'secret' });
});
