import { Button } from '@frontend/design-system-ui-kit-mobile';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { z } from 'zod';
import { CheckboxField, TextField, useZodForm } from '.';

const schema = z.object({
  name: z.string().trim().min(1, 'Enter a name'),
  agrees: z.boolean().refine(Boolean, 'Please agree'),
});

function Form({ onSubmit }: { onSubmit: (values: unknown) => unknown }) {
  const defaultValues = { name: '', agrees: false };
  const { control, submit } = useZodForm({ schema, defaultValues, onSubmit });
  return (
    <>
      <TextField control={control} label="Name" name="name" />
      <CheckboxField control={control} label="I agree" name="agrees" />
      <Button onPress={submit} text="Send" />
    </>
  );
}

test('says what is wrong until it is mended, and then sends the parsed values once', async () => {
  const onSubmit = jest.fn(() => new Promise(() => {}));
  render(<Form onSubmit={onSubmit} />);
  const send = () => fireEvent.click(screen.getByText('Send'));
  const errors = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);

  await act(async () => send());
  await waitFor(() => expect(errors()).toEqual(['Enter a name', 'Please agree']));
  expect(document.activeElement).toBe(screen.getByRole('textbox'));

  fireEvent.change(screen.getByRole('textbox'), { target: { value: ' Ann ' } });
  fireEvent.click(screen.getByRole('checkbox'));
  await waitFor(() => expect(errors()).toEqual([]));
  await act(async () => [send(), send()]);
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Ann', agrees: true }]]);
});
