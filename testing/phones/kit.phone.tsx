/*
 * Checks parts of the mobile kit, pages in web views and the stored session where the phone's own
 * behaviour matters: keyboard, caret, cookies, touches, large letters and sheets. Components are
 * rendered over mocked native modules, so a test plays the phone's part itself by sending layouts,
 * selections and touches or by calling the props that a native view would call. Some expectations
 * hold for one platform only.
 */
import {
  AnimatedFormattedNumberVDS,
  AnimatedText,
  Button,
  DesignSystemProvider,
  DropdownButton,
  KeyboardAwareScreen,
  NavBar,
  Screen,
  showAlert,
  Text,
  TextInput,
} from '@frontend/design-system-ui-kit-mobile';
import { keychain } from '@frontend/keychain';
import { SessionService, sessionService } from '@frontend/monorepo-auth-native-legacy';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { KeyboardControllerNative } from 'react-native-keyboard-controller';
import { makeMutable } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';
import { SupportCenterWebview } from '../../packages/support-center-mobile/src/webview/SupportCenterWebview';
import { SurveyPage } from '../../src/customer/feedback/SurveyPage';
import { CallbackWebView } from '../../src/trading/trade/review/cardCheck/CallbackWebView';

const HOME_BAR = 34;
/**
 * Makes a query pass over what is hidden from a screen reader.
 */
const VISIBLE = { includeHiddenElements: false };
const layoutOf = (height: number) => ({
  nativeEvent: { layout: { x: 0, y: 0, width: 390, height } },
});

test('a field that is typed in stands clear of the button above the keyboard', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 48, right: 0, bottom: HOME_BAR, left: 0 }}>
      <KeyboardAwareScreen footer={<Button text="Continue" />} scrollable>
        <Screen.ScrollView testID="form">
          <Text>Fields</Text>
        </Screen.ScrollView>
      </KeyboardAwareScreen>
    </SafeAreaInsetsContext>,
  );
  // The footer's 118 less the 34 of the home bar cover 84 of the form, so the offset must be more
  // than 84.
  const footerHeight = 118;
  // Whatever frames the button is told of its own layout.
  act(() => {
    // Climbs from the button's text to the root and gives the same layout to each platform element
    // that asks for one, so the test need not know which of them measures the footer.
    for (let frame = screen.getByText('Continue').parent; frame; frame = frame.parent) {
      if (typeof frame.type === 'string') frame.props.onLayout?.(layoutOf(footerHeight));
    }
  });
  // The home bar's part of the footer lies behind the keyboard.
  const covered = footerHeight - HOME_BAR;
  expect(screen.getByTestId('form').props.bottomOffset).toBeGreaterThan(covered);
});

function Amount() {
  const [value, setValue] = useState('123');
  return (
    <TextInput
      format={{ decimalSeparator: '.', thousandSeparator: ',' }}
      inputMode="formattedNumber"
      label="Amount"
      onChange={setValue}
      value={value}
    />
  );
}

test('a page that remembers nothing leaves the customer signed in', async () => {
  // The mocked web view empties the shared cookie store when it is incognito on Android. The
  // cookie has to be there before the pages are mounted, or its survival would show nothing.
  await sessionService.setSessionCookie('secret');
  render(
    <>
      <CallbackWebView html="Enter your code" onMessage={() => {}} title="Card check" />
      <SurveyPage title="Survey" url="https://surveys.test/1" />
    </>,
  );
  expect(await sessionService.getSessionCookie()).toBe('secret');
});

test.each([
  ['a survey', <SurveyPage key="" title="Survey" url="https://surveys.test/1" />],
  ['a support page', <SupportCenterWebview key="" title="Help" url="https://help.test/1" />],
])('%s that can’t be loaded is asked for again', (_, page) => {
  render(page);
  // The mocked web view never fails and fills no ref. So the test takes the props that the page
  // gave it, puts a `reload` of its own into the ref and renders the error view by hand.
  const { ref, renderError } = screen.UNSAFE_getByType(WebView).props;
  const reload = jest.fn();
  ref.current = { reload };
  render(renderError());
  fireEvent.press(screen.getByText('Try again'));
  // The button must reach the web view through the ref as it is at the time of the press.
  expect(reload).toHaveBeenCalledTimes(1);
});

test('a bank’s page keeps its own messages, and the app hears them where it listens', () => {
  const onMessage = jest.fn();
  render(
    <>
      <CallbackWebView html="" />
      <CallbackWebView html="" onMessage={onMessage} />
    </>,
  );
  const postMessage = () => {};
  for (const { props } of screen.UNSAFE_getAllByType(WebView)) {
    // As the library does it, a page that nobody listens to has no bridge to the app.
    const ReactNativeWebView = props.onMessage && { postMessage: props.onMessage };
    // Stands in for the page's window, with real events, a `postMessage` of its own and the bridge
    // where there is one.
    const page = Object.assign(new EventTarget(), { postMessage, ReactNativeWebView });
    // Runs the injected script with this object as its `window`. A page without a script runs an
    // empty function.
    new Function('window', props.injectedJavaScriptBeforeContentLoaded ?? '')(page);
    // The very same function must still be there: a script that put its own in its place would
    // break pages that post to themselves.
    expect(page.postMessage).toBe(postMessage);
    // The page posts to itself, and the script is to pass the data on to the bridge.
    page.dispatchEvent(Object.assign(new Event('message'), { source: page, data: 'done' }));
  }
  // Both pages sent a message, but only the one with a listener may be heard, and only once.
  expect(onMessage.mock.calls).toEqual([['done']]);
});

test('what is left of a session that is over opens nothing, and asks for nobody', async () => {
  // The cookie of one that the keychain refused, and what an iPhone keeps of an app that was removed.
  await sessionService.setSessionCookie('secret');
  await keychain.saveSessionId('former');
  const prompt = jest.spyOn(keychain, 'getSessionId');
  // A new service stands for the next start of the app: it shares the stores with the former one,
  // but not what that held in memory.
  const nextRun = new SessionService();
  await nextRun.restoreSession();
  // Has to stand before the last line of the test, which calls the watched method itself.
  expect(prompt).not.toHaveBeenCalled();
  expect(await nextRun.getSessionCookie()).toBeUndefined();
  expect(await keychain.getSessionId()).toBeNull();
});

test('a screen reader finds nothing below an open dialog', async () => {
  render(
    <DesignSystemProvider>
      <Text>Screen</Text>
    </DesignSystemProvider>,
  );
  await screen.findByText('Screen');
  act(() => showAlert({ title: 'Sign out?', buttons: [{ text: 'OK' }] }));
  // Throws if the dialog is not there, so the next check can't pass merely because nothing was
  // opened.
  screen.getByText('Sign out?');
  // An iPhone leaves it out by itself, for the dialog's `accessibilityViewIsModal`.
  if (Platform.OS === 'android') expect(screen.queryByText('Screen', VISIBLE)).toBeNull();
});

test('the caret stays behind a digit that is typed within a formatted number', () => {
  render(<Amount />);
  const field = screen.getByLabelText('Amount');
  const moveCaret = (place: number) =>
    fireEvent(field, 'selectionChange', {
      nativeEvent: { selection: { start: place, end: place } },
    });
  // The caret stands behind the 2 of "123". A typed 9 makes "1293" with the caret at 3, and the
  // comma of "1,293" moves it to 4.
  moveCaret(2);
  // The phone sends both before anything is drawn anew.
  act(() => {
    fireEvent.changeText(field, '1293');
    moveCaret(3);
  });
  expect(screen.getByLabelText('Amount').props).toMatchObject({
    selection: { start: 4, end: 4 },
    value: '1,293',
  });
  // Once the caret is moved by hand, the field must let go of it, or it would be held at the old
  // place.
  moveCaret(1);
  expect(screen.getByLabelText('Amount').props.selection).toBeUndefined();
});

test('a text that grows by itself gets the room that it needs', async () => {
  // The room is measured by a hidden copy with a zero for each digit: "€9.99" gives "€0.00", and
  // "€10.00" gives the wider "€00.00". The change comes from the shared value, without a render by
  // the parent.
  const price = makeMutable('€9.99');
  render(<AnimatedText text={price} />);
  screen.getByText('€0.00', { includeHiddenElements: true });
  act(() => price.set('€10.00'));
  await screen.findByText('€00.00', { includeHiddenElements: true });
});

test('a button that is switched off under the finger does nothing when that lets go', () => {
  const onPress = jest.fn();
  // As much of a touch as the button's handlers need here; measuring gives no answer.
  const touch = {
    persist() {},
    nativeEvent: { pageX: 1, pageY: 1 },
    currentTarget: { measure() {} },
  };
  const { rerender } = render(<Button onPress={onPress} text="Buy" />);
  const press = (isSwitchedOff: boolean) => {
    fireEvent(screen.getByLabelText('Buy'), 'responderGrant', touch);
    if (isSwitchedOff) rerender(<Button disabled onPress={onPress} text="Buy" />);
    // Calls the handler directly, because `fireEvent` may pass over a disabled element, and the
    // test would then pass without trying anything.
    act(() => screen.getByLabelText('Buy').props.onResponderRelease(touch));
  };
  press(false);
  expect(onPress).toHaveBeenCalledTimes(1);
  press(true);
  // Still the one call of the first press, so the second added none.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('large letters leave a price its last digits and a title its words', () => {
  const phone = { width: 390, height: 844, scale: 3 };
  // Each later `show` renders with the font scale that this mock returns at that time.
  const size = jest.spyOn(Dimensions, 'get').mockReturnValue({ ...phone, fontScale: 1 });
  const show = (price: string) => {
    render(
      <>
        <NavBar title="Recurring orders" />
        <AnimatedFormattedNumberVDS formatter={() => price} type="editorial2" value={1} />
      </>,
    );
    return {
      growth: screen.getByText(price).props.maxFontSizeMultiplier,
      lines: screen.getByText('Recurring orders').props.numberOfLines,
    };
  };
  expect(show('€104,523.12')).toEqual({ growth: 1.5, lines: 1 });
  size.mockReturnValue({ ...phone, fontScale: 2 });
  const { growth, lines } = show('€0.0000068912');
  // A longer price at double letters may grow less than the 1.5 from before, so that its last
  // digits still fit, while the title gets a second line.
  expect(growth).toBeLessThan(1.3);
  expect(lines).toBe(2);
  size.mockRestore();
});

// React Native's own measuring counts from an iPhone's sheet, and the menu is drawn in the window.
(Platform.OS === 'ios' ? test : test.skip)('a menu in a sheet opens at its field', async () => {
  // The answers are used up in the order of the calls: first an area as large as the window, then
  // the field. The field ends at 500 + 48 = 548, and the menu is expected 6 below that, at 554.
  jest
    .mocked(KeyboardControllerNative.viewPositionInWindow)
    .mockResolvedValueOnce({ x: 0, y: 0, width: 390, height: 844 })
    .mockResolvedValueOnce({ x: 20, y: 500, width: 350, height: 48 });
  const items = ['Daily', 'Weekly'].map((label) => ({ id: label, label }));
  render(
    <DesignSystemProvider>
      <DropdownButton items={items} onChange={() => {}} value="Daily" />
    </DesignSystemProvider>,
  );
  fireEvent.press(await screen.findByText('Daily'));
  // Climbs from an item of the menu to the nearest ancestor with an absolute position, which is
  // the panel. If there is none, `panel` ends as null and the last check fails.
  let panel = screen.getByText('Weekly').parent;
  while (panel && StyleSheet.flatten(panel.props.style)?.position !== 'absolute') {
    panel = panel.parent;
  }
  fireEvent(screen.getByText('Weekly'), 'layout', layoutOf(844));
  await waitFor(() => expect(StyleSheet.flatten(panel?.props.style)).toMatchObject({ top: 554 }));
});
