import { useFirstDefinedValue } from '@frontend/hooks';
import { getUserFullName } from '../../../core/utils';
import { useReadProfile } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSelectedSDKMethod, useIsFocused } from '../../context';
import { getUiFormFields } from './form/uiFormFields';

/** The fields of a new bank account. A method that is read anew does not change a form being filled in. */
export function useNewAccountFields() {
  const sdkMethod = useFirstDefinedValue(useFundingSelectedSDKMethod(useIsFocused()));
  const name = useReadProfile({ params: { options: requestOptions } }).data?.legal_name;
  const fields = getUiFormFields(sdkMethod, { name_on_account: name && getUserFullName(name) });
  return { sdkMethod, fields };
}
