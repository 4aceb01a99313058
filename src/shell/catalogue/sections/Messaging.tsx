/*
 * Brings the messaging components together: connection status, notifications that can be closed, a
 * banner carousel, dialogs and a popover. A Redux provider wraps the whole section, with a store
 * that has the messaging reducer under the "messaging" key. The store is created once when the
 * module loads, so its state outlives a remount of the section. Dialogs appear both as a sheet,
 * opened by a button, and as a screen inside a phone frame, and share one message.
 */
import { InfoCircle, Wifi } from '@frontend/design-system-icons';
import {
  Button,
  InfoContent,
  Layout,
  Notification,
  useBottomSheetRef,
} from '@frontend/design-system-ui-kit-mobile';
import {
  ConnectivityStatusIndicator,
  ConnectivityStatusProvider,
  Dialog,
  DismissibleNotification,
  messagingReducer,
  NotificationsStack,
  Popover,
  PopoverProvider,
  RecommendedBannersCarousel,
} from '@frontend/messaging';
import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Example } from '../Example';
import { PhoneFrame } from '../PhoneFrame';

// The catalogue stands outside the app's store.
const store = configureStore({ reducer: { messaging: messagingReducer } });

/**
 * Used by the dialog shown as a screen, which stays in its frame whatever is pressed.
 */
const nothing = () => undefined;
/**
 * In milliseconds: 5000 is the five seconds that the example's title promises, so change the two
 * together.
 */
const SOON = 5000;

/**
 * Spread into both dialogs, so an edit here changes the sheet and the screen alike.
 */
const message = {
  decoration: <InfoContent.Icon icon={Wifi} />,
  title: 'No connection',
  body: 'Your order was not sent. Check your network and try again.',
};

/**
 * Opens a dialog sheet on demand. The sheet is mounted while isOpen is true, and its onDismiss
 * handler sets the flag back, which unmounts it and lets the button mount a new one.
 */
function SheetExample() {
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useBottomSheetRef();
  // Asks the sheet to dismiss itself instead of clearing isOpen here, which would unmount it at
  // once. The optional call does nothing while the ref is empty, and void drops the result.
  const close = () => void sheet.current?.dismiss();
  return (
    <>
      <Button text="Open a dialog" emphasis="medium" onPress={() => setIsOpen(true)} />
      {isOpen && (
        <Dialog.Sheet
          {...message}
          ref={sheet}
          buttons={[<Button key="retry" text="Try again" size="xl" onPress={close} />]}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

/**
 * The provider has to stay outside the examples so that they share one store. Of the two stacked
 * notifications, the second carries an id and a duration. The null among the banners stands for
 * one with nothing to show, and the negative margin of 16 lets the carousel reach past the
 * example's side padding.
 */
export default function MessagingSection() {
  return (
    <Provider store={store}>
      <Example title="Go offline, and the connection’s state appears here">
        <ConnectivityStatusProvider>
          <ConnectivityStatusIndicator />
        </ConnectivityStatusProvider>
      </Example>
      <Example title="Closed notifications stay away, here for five seconds">
        <NotificationsStack
          notifications={[
            { tone: 'warning', icon: InfoCircle, text: 'Some services are limited right now.' },
            { id: 'fees', dismissDurationMs: SOON, tone: 'info', text: 'Our fees change in June.' },
          ]}
        />
        <DismissibleNotification
          id="tax"
          dismissDurationMs={SOON}
          text="Your tax report is ready."
        />
      </Example>
      <Example title="Recommended banners">
        <Layout style={{ marginHorizontal: -16 }}>
          <RecommendedBannersCarousel
            banners={[
              <Notification key="earn" title="Earn up to 4%" text="On the assets that you hold." />,
              null,
              <Notification key="invite" title="Invite a friend" text="You both get a reward." />,
            ]}
          />
        </Layout>
      </Example>
      <Example title="Sheets">
        <SheetExample />
        <PopoverProvider>
          <Popover
            align="start"
            title="Spread"
            body="The difference between the market price and the price that you get."
            buttonPropsList={[{ text: 'Got it', emphasis: 'high' }, { text: 'Learn more' }]}
          >
            <Button text="Open a popover" emphasis="medium" />
          </Popover>
        </PopoverProvider>
      </Example>
      <Example title="A dialog as a screen">
        <PhoneFrame height={420}>
          <Dialog.Screen
            {...message}
            screenTitle="Buy Bitcoin"
            buttons={[<Button key="retry" text="Try again" size="xl" onPress={nothing} />]}
            onDismiss={nothing}
          />
        </PhoneFrame>
      </Example>
    </Provider>
  );
}
