/*
 * Shows code inputs that are empty, wrong, masked and disabled. Apart from the empty one, they are
 * filled through a small wrapper that writes the code into the input after mounting.
 */
import {
  CodeInput,
  type CodeInputHandle,
  type CodeInputProps,
  Container,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useRef } from 'react';
import { Example } from '../Example';

/**
 * The code goes in through the input's handle, so it needs the ref and runs in an effect, again
 * whenever the code changes. With “481” and four digits, one place stays open.
 */
function Typed({ code, ...props }: CodeInputProps & { code: string }) {
  const input = useRef<CodeInputHandle>(null);
  useEffect(() => input.current?.setValue(code), [code]);
  return <CodeInput {...props} ref={input} />;
}

export default function CodeInputSection() {
  return (
    <>
      <Example title="Empty">
        <CodeInput blurOnFilled />
      </Example>
      <Example title="Wrong">
        <Typed code="481516" error="That code has expired. Ask for a new one." />
      </Example>
      <Example title="Hidden, in a container">
        <Container>
          <Typed code="481" numberOfDigits={4} secureTextEntry />
        </Container>
      </Example>
      <Example title="Disabled, eight digits">
        <Typed code="48151623" disabled numberOfDigits={8} />
      </Example>
    </>
  );
}
