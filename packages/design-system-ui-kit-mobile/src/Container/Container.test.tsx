/*
 * Checks the container's hooks for shadow and surface through renderHook, without drawing a
 * container. The shadow is matched just at its end, where the colour stands, once without a theme
 * provider and once in a dark theme.
 */
import { ColorThemeProvider, Foundation } from '@frontend/design-system-core';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { type Elevation, useContainerShadow, useContainerStyle } from './useContainerStyle';

const InTheDark = ({ children }: { children: ReactNode }) => (
  <ColorThemeProvider theme="trade-dark">{children}</ColorThemeProvider>
);

// A missing elevation counts as '2', which has a dark colour of its own; '6' has none and keeps
// its light one in the dark.
it.each([
  [undefined, /rgba\(16, 24, 40, 0.04\)$/, /rgba\(0, 0, 0, 0.15\)$/],
  ['6', /rgba\(16, 24, 40, 0.18\)$/, /rgba\(16, 24, 40, 0.18\)$/],
] as const)('casts the shadow of elevation %s', (elevation: Elevation | undefined, light, dark) => {
  const shadow = () => useContainerShadow({ elevation });
  expect(renderHook(shadow).result.current).toMatch(light);
  expect(renderHook(shadow, { wrapper: InTheDark }).result.current).toMatch(dark);
});

it('styles the surface by its variant and only with what is given', () => {
  const style = (options: Parameters<typeof useContainerStyle>[0]) =>
    renderHook(() => useContainerStyle(options)).result.current;
  expect(style({}).containerStyle).toEqual({
    backgroundColor: '#FFFFFF',
    borderRadius: 20,
    borderColor: 'transparent',
    borderCurve: 'continuous',
  });
  // 'none' is a size like the others, so the padding is written out as 0 instead of being left
  // out.
  expect(style({ variant: 'outlined', paddingSize: 'none' }).containerStyle).toMatchObject({
    backgroundColor: 'transparent',
    borderRadius: 20,
    padding: 0,
  });
  expect(style({ variant: 'glass' }).containerStyle.borderRadius).toBe(Foundation.borderRadius[5]);
  expect(style({ flex: true, grow: false }).wrapperStyle).toEqual({ flex: 1 });
});
