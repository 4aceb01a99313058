/** @jest-environment node */
import { foundationTypeStyle, getFoundationType } from './textStyle';
import { themes } from './tokens';

it('names the font of a text type', () => {
  expect(getFoundationType('body1', 'trade')).toBe('vorlan/16/regular');
  expect(getFoundationType('value2', 'trade')).toBe('vorlan/14/medium');
  expect(getFoundationType('labelMono2', 'trade')).toBe('vorlan/14/semiboldMono');
  for (const theme of themes.text) {
    expect(getFoundationType('label4', theme)).toBe(getFoundationType('label3', theme));
  }
});

it('draws a font with the nearest weight that is loaded', () => {
  expect(foundationTypeStyle('vorlan/36/bold')).toMatchObject({
    fontFamily: 'Vorlan-Product-600',
    fontSize: 36,
    lineHeight: 44,
  });
  expect(foundationTypeStyle('vorlan/14/mediumMono').fontFamily).toMatch(/^Vorlan-Mono-/);
  expect(foundationTypeStyle('vorlan/20/regularBrand').fontFamily).toBe('Vorlan-Brand-600');
});
