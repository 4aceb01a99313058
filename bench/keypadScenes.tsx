import { foundationTypeStyle } from '@frontend/design-system-core';
import { DesignSystemProvider } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

const FIGURE = { ...foundationTypeStyle('vorlan/64/semibold'), textAlign: 'center' } as const;

function PlainFigure() {
  const [amount, setAmount] = useState('');
  return (
    <View>
      <Text style={FIGURE} testID="TradeAmount">
        ${amount || '0'}
      </Text>
      <Pressable
        onPress={() => setAmount((typed) => `${typed}1`)}
        testID="NumberKeyboardKeypadKey-1"
      >
        <Text>1</Text>
      </Pressable>
      <Pressable aria-label="Delete" onPress={() => setAmount((typed) => typed.slice(0, -1))}>
        <Text>Delete</Text>
      </Pressable>
    </View>
  );
}

/** A text that changes, in the app's font. Its keys are found as the amount screen's are. */
export const PlainKeypad = () => (
  <DesignSystemProvider>
    <PlainFigure />
  </DesignSystemProvider>
);
