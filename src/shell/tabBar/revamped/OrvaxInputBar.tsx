/*
 * Shows a text field above the tabs in which a message to the assistant is written and sent. What
 * is typed is kept here until it is sent, then passed to the assistant's route as a param. The
 * keyboard, the focus and whether there is a message drive the animated styles, which move the
 * field onto the keyboard and exchange the idle icon for the send button.
 */
import { Foundation, useTextColor, useTypeStyle } from '@frontend/design-system-core';
import { ArrowTop, SparklesFilled } from '@frontend/design-system-icons';
import {
  IconButton,
  useKeyboardController,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { memo, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useOptionalRoute } from '../../../base/navigation';
import {
  ACTIVATION_DURATION,
  NAV_TAB_SIZE,
  ORVAX_INPUT_HEIGHT,
  useBottomPadding,
} from '../../../components/TabBar';

import { useTranslation } from '../../../components/texts';
import { getContainerStyle, getCrossFadeStyle } from './orvaxInputStyles';
import { useSurfaceStyle } from './useSurfaceStyle';

/**
 * Half the height makes the ends fully round. The field and its ring share it, so their curves
 * match.
 */
const RADIUS = ORVAX_INPUT_HEIGHT / 2;

/**
 * A change in the middle of a fade turns it round from the value it has reached.
 */
const useFading = (isOn: boolean) =>
  useDerivedValue(() => withTiming(isOn ? 1 : 0, { duration: ACTIVATION_DURATION }));

function useInputStyles(isFocused: boolean, canSend: boolean) {
  const { animatedKeyboardHeight: height, animatedKeyboardProgress: progress } =
    useKeyboardController();
  // What lies between the field and the screen's lower edge: the padding, the row of tabs and the
  // gap above it. The field rises by just the part of the keyboard that exceeds this, so the sum
  // has to follow the layout in RevampedTabBar.
  const distance = useBottomPadding() + NAV_TAB_SIZE + Foundation.spacing[2];
  const focus = useFading(isFocused);
  const send = useFading(canSend);
  // The height is negated because getContainerStyle expects a negative one for an open keyboard.
  // The backdrop multiplies progress by focus, so it stays hidden when the keyboard is open for
  // another field. Send and idle get opposite values: at 0.25 the button has a scale of 0.85 and
  // the idle icon one of 0.95.
  return {
    container: useAnimatedStyle(() =>
      getContainerStyle({ progress: progress.get(), height: -height.get() }, distance),
    ),
    backdrop: useAnimatedStyle(() => ({ opacity: progress.get() * focus.get() })),
    ring: useAnimatedStyle(() => ({ opacity: focus.get() })),
    send: useAnimatedStyle(() => getCrossFadeStyle(send.get())),
    idle: useAnimatedStyle(() => getCrossFadeStyle(1 - send.get())),
  };
}

function MessageField({ onSend }: { onSend: (message: string) => void }) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // The field keeps the text as typed, spaces included, while the trimmed form is what counts.
  // Spaces alone give an empty message, which leaves the button disabled.
  const message = text.trim();
  const moving = useInputStyles(isFocused, message !== '');
  const backgroundColor = useScreenBackgroundColor();
  const color = useTextColor({ tone: 'primary' });

  function send() {
    // The keyboard's return key comes here too, and the disabled button doesn't stop that.
    if (!message) return;
    setText('');
    Keyboard.dismiss();
    onSend(message);
  }

  // The order is the stacking: backdrop, field, ring, then the input. The covering layers take no
  // touches, so the input and the button beneath them stay within reach. The button gives the last
  // view its size, and the idle icon is centred over the same spot.
  return (
    <Animated.View style={moving.container}>
      <Animated.View style={[styles.cover, { backgroundColor }, moving.backdrop]} />
      <View style={[styles.field, useSurfaceStyle()]}>
        <Animated.View
          style={[
            styles.cover,
            styles.ring,
            { borderColor: useTextColor({ tone: 'brand' }) },
            moving.ring,
          ]}
        />
        <TextInput
          accessibilityLabel={t('ORVAX.ASK')}
          placeholder={t('ORVAX.ASK')}
          placeholderTextColor={useTextColor({ tone: 'neutral' })}
          returnKeyType="send"
          style={[styles.input, useTypeStyle('body1'), { color }]}
          value={text}
          onBlur={() => setIsFocused(false)}
          onChangeText={setText}
          onFocus={() => setIsFocused(true)}
          onSubmitEditing={send}
        />
        <View>
          <Animated.View style={[styles.cover, styles.centred, moving.idle]}>
            <SparklesFilled size="sm" tone="brand" />
          </Animated.View>
          <Animated.View aria-hidden={!message} style={moving.send}>
            <IconButton
              accessibilityLabel={t('ORVAX.SEND')}
              disabled={!message}
              emphasis="high"
              icon={ArrowTop}
              size="xs"
              onPress={send}
            />
          </Animated.View>
        </View>
      </View>
    </Animated.View>
  );
}

/** Where the customer begins a talk with the assistant, in a build that has it. */
export const OrvaxInputBar = memo(function OrvaxInputBar() {
  // Without such a route there is nothing to open, so no field is mounted and none of its hooks
  // run.
  const openOrvax = useOptionalRoute('Orvax');
  return openOrvax ? <MessageField onSend={(message) => openOrvax({ message })} /> : null;
});

/**
 * The input may shrink below its natural width, so that it leaves room for the button, and it
 * stretches to the field's height, so a touch above or below the text reaches it as well.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  field: {
    height: ORVAX_INPUT_HEIGHT,
    borderRadius: RADIUS,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: Foundation.spacing[5],
    paddingEnd: Foundation.spacing[3],
  },
  ring: { borderRadius: RADIUS, borderWidth: 1 },
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
});
