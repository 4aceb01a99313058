/** @jest-environment node */
import { readSystem } from './device.web';

// Each text stands in the parentheses of a full user agent. Trimming lets a system without a
// version pass: "Linux" and '' give "Linux ", then "Linux".
test.each([
  ['iPhone; CPU iPhone OS 18_2 like Mac OS X', 'iOS 18.2'],
  ['Linux; Android 15; K', 'Android 15'],
  ['Windows NT 10.0; Win64; x64', 'Windows 10.0'],
  ['Macintosh; Intel Mac OS X 10_15_7', 'macOS 10.15.7'],
  ['X11; Linux x86_64', 'Linux'],
  ['', ''],
])('%s is %s', (userAgent, system) => {
  const { name, version } = readSystem(`Mozilla/5.0 (${userAgent}) AppleWebKit/537.36`);
  expect(`${name} ${version}`.trim()).toBe(system);
});
