/*
 * Tests the overlay store together with its host, and then the dismissal of stacked dialogs. The
 * first test mixes an `Overlay` component with direct calls of `showOverlay` and reads the order
 * from the joined text. The second opens two frames and counts which handler runs.
 */
import { ColorThemeProvider, useTheme } from '@frontend/design-system-core';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from '../Text';
import {
  ModalFrame,
  Overlay,
  type OverlayHandle,
  OverlayHost,
  type OverlayLayer,
  showOverlay,
} from './index';

/**
 * Prints the theme it finds, which shows that `Overlay` carries the theme of its own place to the
 * host.
 */
const ThemeName = () => <Text>{useTheme()}</Text>;

it('shows overlays by layer, from components and from any code', () => {
  const { container, rerender } = render(
    <>
      <OverlayHost />
      <ColorThemeProvider theme="pay-dark">
        <Overlay layer="menu">
          <ThemeName />
        </Overlay>
      </ColorThemeProvider>
    </>,
  );
  const show = (layer: OverlayLayer) => {
    let handle: OverlayHandle | undefined;
    act(() => {
      handle = showOverlay(layer, <Text>{layer}</Text>);
    });
    return handle;
  };
  // The toast is opened before the sheet on purpose: the text must follow the layers, not the
  // order of the calls.
  const toast = show('toast');
  const sheet = show('sheet');
  expect(container.textContent).toBe('sheetpay-darktoast');
  act(() => toast?.update(<Text>changed</Text>));
  act(() => sheet?.remove());
  expect(container.textContent).toBe('pay-darkchanged');
  // Unmounting `Overlay` takes its entry away, while the toast stays until its handle removes it.
  rerender(<OverlayHost />);
  expect(container.textContent).toBe('changed');
  act(() => toast?.remove());
});

it('closes only the uppermost dialog on Escape', () => {
  const closeLower = jest.fn();
  const closeUpper = jest.fn();
  render(
    <>
      <ModalFrame onDismiss={closeLower}>
        <Text>lower</Text>
      </ModalFrame>
      <ModalFrame onDismiss={closeUpper}>
        <Text>upper</Text>
      </ModalFrame>
    </>,
  );
  fireEvent.keyDown(screen.getByText('upper'), { key: 'Escape' });
  expect([closeLower.mock.calls.length, closeUpper.mock.calls.length]).toEqual([0, 1]);
});
