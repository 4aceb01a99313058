/*
 * Shows text fields in their states, surroundings, formats and sizes. Nearly all go through a
 * wrapper that keeps what is typed, so each can be edited on its own; the password field is used
 * directly and starts from a default value.
 */
import { ChevronDownSmall, Lock } from '@frontend/design-system-icons';
import {
  Container,
  Layout,
  PasswordInput,
  TextInput,
  type TextInputProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

const sizes = ['sm', 'lg', 'xxl'] as const;

/**
 * The given value is only the first one; typing then replaces the state. A missing value becomes
 * an empty string, so the input is controlled from the first render on, with or without a starting
 * text.
 */
function Field({ value: firstValue, ...props }: TextInputProps) {
  const [value, setValue] = useState(firstValue ?? '');
  return <TextInput {...props} value={value} onChange={setValue} />;
}

/**
 * The note's value stands in braces because a plain JSX attribute would show \n as two characters.
 * The amount is given as bare digits, "1234.5", with the separators, the limit of 2 decimals and
 * the prefix described in the format.
 */
export default function TextInputSection() {
  return (
    <>
      <Example title="On a screen">
        <Field label="E-mail" value="demo@vorlan.test" keyboardType="email-address" />
        <PasswordInput label="Password" defaultValue="correct horse" />
        <Field label="First name" />
        <Field label="Phone" placeholder="+1 555 0100" />
        <Field
          label="Note"
          multiline
          value={'A text of several lines\nleaves its label in sight, and the field grows with it.'}
        />
      </Example>
      <Example title="States">
        <Field label="E-mail" value="demo@vorlan" error />
        <Field
          label="Fixed value"
          value="Germany"
          readOnly
          addon={<Lock size="sm" tone="neutral" />}
        />
        <Field label="Disabled" value="Not now" disabled />
      </Example>
      <Example title="In a container">
        <Container>
          <Layout gap={4}>
            <Field label="Street" value="1 Main Street" />
            <Field label="City" />
          </Layout>
        </Container>
      </Example>
      <Example title="Ghost">
        <Field variant="ghost" placeholder="Write a note" accessibilityLabel="Note" />
      </Example>
      <Example title="Formatted number">
        <Field
          label="Amount"
          value="1234.5"
          inputMode="formattedNumber"
          format={{
            decimalSeparator: '.',
            thousandSeparator: ',',
            maxDecimals: 2,
            prefixText: '$',
          }}
        />
      </Example>
      <Example title="Sizes">
        {sizes.map((size) => (
          <Field
            key={size}
            size={size}
            label={size}
            value="Monthly"
            readOnly
            addon={<ChevronDownSmall size="sm" tone="neutral" />}
          />
        ))}
      </Example>
    </>
  );
}
