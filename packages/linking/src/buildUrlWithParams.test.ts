/** @jest-environment node */
import { buildUrlWithParams } from './buildUrlWithParams';

// In the second row, 2 replaces a's value in place, the nameless "=x" is dropped, and b gains an
// empty value.
test.each([
  ['/s?', {}, '/s'],
  ['/s?a=1&=x&b', { c: 'x y', a: 2 }, '/s?a=2&b=&c=x%20y'],
  ['/s?next=/p?q=1&token=YQ==', {}, '/s?next=%2Fp%3Fq%3D1&token=YQ%3D%3D'],
  ['/s?off=50%', {}, '/s?off=50%25'],
  ['/s?a=1#end', { b: true }, '/s?a=1&b=true#end'],
])('%s with %j is %s', (url, params, merged) => {
  expect(buildUrlWithParams(url, params)).toBe(merged);
});
