/*
 * Tests the sheet both as the content of a navigator's panel route and as a modal sheet drawn
 * through OverlayHost. The route tests share the navigation ref, panel and work: openPanel fills
 * panel before it renders, Panel reads it, and the tests then look at the current route and the
 * wrapped handler. What a test sets on work outlives it, so a busy panel must be set free again.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef, useEffect } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { OverlayHost } from '../Overlay';
import { Screen } from '../Screen';
import { Text } from '../Text';
import { BottomSheet, getPanelLayout, type PanelHandle } from './index';
import { panelBottomPadding } from './panelPadding';

type Routes = { Below: undefined; Home: undefined; Panel: undefined };

const Stack = createNativeStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();
/**
 * The navigator renders Panel without props of the test's choosing, so they reach it through this
 * object.
 */
const panel: { onDismiss?: () => void; dismissible?: boolean } = { onDismiss: () => undefined };
/** What runs in the panel, such as a payment, and keeps its route from being left. */
const work = { isBusy: false };

const Page = () => <Text>Page</Text>;
/**
 * The listener reads isBusy when the route is about to be removed, so a test can flip it without a
 * new render.
 */
function Panel() {
  const { addListener } = useNavigation();
  useEffect(
    () => addListener('beforeRemove', (event) => work.isBusy && event.preventDefault()),
    [addListener],
  );
  return (
    <BottomSheet
      isScreensPanel
      dismissible={panel.dismissible}
      title="Fees"
      onDismiss={panel.onDismiss}
    >
      <Text>Explained</Text>
    </BottomSheet>
  );
}

function openPanel(onDismiss?: () => void, dismissible = true) {
  panel.dismissible = dismissible;
  // Wrapped to count its calls, but left undefined when absent, so that the sheet without a
  // handler is tested too.
  panel.onDismiss = onDismiss && jest.fn(onDismiss);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator initialRouteName="Below">
        <Stack.Screen name="Below" component={Page} />
        <Stack.Screen name="Home" component={Page} />
        <Stack.Screen
          name="Panel"
          component={Panel}
          options={getPanelLayout({ backgroundColor: 'white' })}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Home goes between Below and Panel so that leaving one route too many shows: one pop ends at
  // Home, two at Below.
  act(() => navigation.navigate('Home'));
  act(() => navigation.navigate('Panel'));
}

const current = () => navigation.getCurrentRoute()?.name;

it.each([
  ['does nothing', () => undefined],
  ['goes back itself', () => navigation.current?.goBack()],
])(
  'leaves one route when the customer dismisses a panel whose handler %s',
  async (_, onDismiss) => {
    openPanel(onDismiss);
    fireEvent.click(screen.getByTestId('ModalBackdrop'));
    await waitFor(() => expect(current()).toBe('Home'));
    expect(panel.onDismiss).toHaveBeenCalledTimes(1);
  },
);

it('keeps a panel that lies under another page, whatever asks to leave what is open', async () => {
  openPanel();
  act(() => navigation.dispatch(StackActions.push('Below')));
  fireEvent.keyDown(document, { key: 'Escape' });
  // Longer than the 260 ms slide, so a dismissal set off by Escape would have done its work by
  // now.
  await new Promise((resolve) => setTimeout(resolve, 600));
  // Takes away only the pushed page. Had Escape removed a route as well, this would not end at
  // Panel.
  act(() => navigation.goBack());
  expect(current()).toBe('Panel');
});

it('keeps a panel open that the customer may not dismiss', async () => {
  openPanel(() => undefined, false);
  fireEvent.click(screen.getByTestId('ModalBackdrop'));
  fireEvent.keyDown(document, { key: 'Escape' });
  // The wait is meant to fail: its rejection shows that Home did not appear within the second.
  const closes = waitFor(() => expect(current()).toBe('Home'), { timeout: 1000 });
  await expect(closes).rejects.toThrow();
});

it('brings a panel back whose work keeps it open, and closes it later', async () => {
  openPanel();
  work.isBusy = true;
  // The animated sheet has no test id, so it is reached by its place in the dialog. A change to
  // the wrappers in SlidingPanel breaks this path.
  const sheet = screen.getByRole('dialog').lastElementChild?.firstElementChild?.firstElementChild;
  const isInPlace = () => expect((sheet as HTMLElement).style.transform).toContain('(0%)');
  await waitFor(isInPlace);
  fireEvent.click(screen.getByTestId('ModalBackdrop'));
  // Waits until the sheet has left its place. Otherwise the next check could pass before it had
  // moved at all.
  await waitFor(() => expect(isInPlace).toThrow());
  await waitFor(isInPlace);
  work.isBusy = false;
  fireEvent.click(screen.getByTestId('ModalBackdrop'));
  await waitFor(() => expect(current()).toBe('Home'));
});

it('says nothing when the app itself replaces the panel', () => {
  openPanel(() => undefined);
  // The route goes without a dismissal by the customer, so the handler must stay silent.
  act(() => navigation.reset({ routes: [{ name: 'Home' }] }));
  expect(panel.onDismiss).not.toHaveBeenCalled();
});

it('closes by its ref, which settles once the sheet is gone', async () => {
  const onDismiss = jest.fn();
  const ref = createRef<PanelHandle>();
  render(
    <>
      <OverlayHost />
      <BottomSheet ref={ref} dismissible={false} title="Fees" onDismiss={onDismiss} />
    </>,
  );
  // This press must do nothing, as the single call counted below belongs to the ref's dismiss.
  fireEvent.click(screen.getByTestId('ModalBackdrop'));
  await act(async () => ref.current?.dismiss());
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('keeps its footer clear of the home bar, though the screen that opens it is clear already', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
      <Screen>
        <BottomSheet disableFooterSpacing footer={<Text>Agree</Text>} />
      </Screen>
      <OverlayHost />
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByText('Agree').parentElement?.style.paddingBottom).toBe('34px');
});

it('keeps its content clear of the home bar', () => {
  // The inset is not simply added to the 28 used without one: 34 gives 50, not 62.
  expect([0, 34].map(panelBottomPadding)).toEqual([28, 50]);
});
