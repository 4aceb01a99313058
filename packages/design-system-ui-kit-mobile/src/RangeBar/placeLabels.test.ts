/** @jest-environment node */
import { placeLabels } from './placeLabels';

// Labels are 60 wide, the bar 300. Under one spot at 150 both would start at 120; with the gap
// they overlap by 72, so each gives way by 36.
it.each([
  ['centred under spots that are far apart', 100, 200, 70, 170],
  ['to both sides of one spot', 150, 150, 84, 156],
  ['inside the bar’s ends', 0, 300, 0, 240],
  ['side by side at its start', 0, 10, 0, 72],
  ['side by side at its end', 295, 300, 168, 240],
])('places labels %s', (_, lower, upper, first, second) => {
  const places = placeLabels({ at: lower, width: 60 }, { at: upper, width: 60 }, 300);
  expect(places).toEqual({ first, second });
});
