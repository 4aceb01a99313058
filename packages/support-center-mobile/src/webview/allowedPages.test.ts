import { isAllowedPage } from './allowedPages';

test.each([
  ['https://support.vorlan.example/forms/new', true],
  ['https://www.vorlan.example/', true],
  [`${window.location.origin}/sandbox/meetings/1`, true],
  ['http://support.vorlan.example/forms/new', false],
  ['https://vorlan.example@evil.example/', false],
  ['https://evil@vorlan.example/', false],
  ['https://vorlan.example.evil.example/', false],
  ['https://vorlan.example\\@evil.example/', true],
  ['javascript:alert(1)//vorlan.example', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['file:///data/passport.jpg', false],
  ['', false],
])('%s may be shown: %s', (address, expected) => {
  expect(isAllowedPage(address)).toBe(expected);
});
