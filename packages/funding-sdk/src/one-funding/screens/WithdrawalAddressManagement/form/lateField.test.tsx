/*
 * Checks that a phone field whose module fails to load at first still appears. The mocked module
 * throws on its first load and answers on the second, while the form shows the loading text.
 */
import { render, screen } from '@testing-library/react';
import { useForm } from 'react-hook-form';
import { type OneFundingInternal, OneFundingInternalContext } from '../../../context';
import type { FieldValues } from './uiFormFields';
import { ControlledUiFormFieldComponent } from './useRenderFundingInputFormFields';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with "mock". The count
 * goes from 1 to 0, which throws, then to -1, which returns the module.
 */
let mockCuts = 1;
jest.mock('./PhoneInputWithCountryCode', () => {
  mockCuts -= 1;
  if (mockCuts >= 0) throw new Error('The connection was cut');
  return { PhoneInputWithCountryCode: () => 'Phone.' };
});

const Nothing = () => null;
const components = { DropdownInput: Nothing, SDKIcon: Nothing, SkeletonItem: () => 'Loading.' };

function Form() {
  const { control } = useForm<FieldValues>();
  return (
    <ControlledUiFormFieldComponent
      control={control}
      field={{ fieldName: 'phone', fieldType: 'phone' }}
      getLabel={() => 'Phone number'}
      isSubmitting={false}
    />
  );
}

test('the field for a phone number comes after a cut connection', async () => {
  render(
    <OneFundingInternalContext value={{ components } as unknown as OneFundingInternal}>
      <Form />
    </OneFundingInternalContext>,
  );
  screen.getByText('Loading.');
  // `findByText` keeps looking for a while, which leaves time for the second load.
  await screen.findByText('Phone.');
});
