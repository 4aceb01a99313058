import type { SchemaComponents } from '@frontend/kyc-flows';
import { DocumentField } from '../documents/DocumentTypeSection';
import { DocumentVendorDecider } from '../documents/DocumentVendorDecider';
import {
  DocumentFlowCompleted,
  DocumentFlowPending,
  DocumentFlowProcessing,
} from '../documents/statusViews';
import { SchemaBottomSheetButton, SchemaButton, SchemaLinkButton } from './actions/buttons';
import {
  SchemaAddressAutocomplete,
  SchemaRestfulAutocomplete,
} from './autocomplete/autocompleteFields';
import { SchemaCircleIcon, SchemaIcon } from './display/icons';
import {
  AssessmentSummary,
  SchemaContextViewer,
  SchemaVerificationDocumentsList,
} from './display/lists';
import { ProgressStepper } from './display/ProgressStepper';
import { SchemaIllustration, SchemaImage } from './display/pictures';
import { SchemaLayout, SchemaScreen } from './display/SchemaLayout';
import { SchemaSpinner } from './display/Spinner';
import { SchemaBadge, SchemaCard, SchemaDivider, SchemaNotification } from './display/surfaces';
import { SchemaOTPField, SchemaRefreshField } from './inputs/codeFields';
import { SchemaAccept, SchemaCheckbox, SchemaToggle } from './inputs/consentFields';
import { SchemaDropdown, SchemaMultiSelectDropdown } from './inputs/dropdownFields';
import { SchemaDateField } from './inputs/SchemaDateField';
import { SchemaDynamicList } from './inputs/SchemaDynamicList';
import { SchemaGpsLocation } from './inputs/SchemaGpsLocation';
import { SchemaMultiSelect, SchemaRadioButton, SchemaSingleSelect } from './inputs/selectFields';
import { SchemaNumberField, SchemaPhoneField, SchemaTextField } from './inputs/textFields';
import { SchemaGradientText, SchemaLayoutText } from './texts/SchemaText';

/** Under the names that the engine's `NODE_COMPONENTS` and `getInputName` give. */
export const ComponentRegistry: SchemaComponents = {
  Screen: SchemaScreen,
  Layout: SchemaLayout,

  Text: SchemaLayoutText,
  GradientText: SchemaGradientText,
  Image: SchemaImage,
  Illustration: SchemaIllustration,
  Icon: SchemaIcon,
  CircleIcon: SchemaCircleIcon,
  Badge: SchemaBadge,
  Card: SchemaCard,
  Divider: SchemaDivider,
  Notification: SchemaNotification,
  Spinner: SchemaSpinner,
  AssessmentSummary,
  ContextViewer: SchemaContextViewer,
  ProgressStepper,
  VerificationDocumentsList: SchemaVerificationDocumentsList,

  Button: SchemaButton,
  LinkButton: SchemaLinkButton,
  BottomSheetButton: SchemaBottomSheetButton,
  Toggle: SchemaToggle,

  Accept: SchemaAccept,
  Checkbox: SchemaCheckbox,
  RadioButton: SchemaRadioButton,
  SingleSelect: SchemaSingleSelect,
  MultiSelect: SchemaMultiSelect,
  Dropdown: SchemaDropdown,
  MultiSelectDropdown: SchemaMultiSelectDropdown,
  TextField: SchemaTextField,
  NumberField: SchemaNumberField,
  PhoneField: SchemaPhoneField,
  DateField: SchemaDateField,
  OTPField: SchemaOTPField,
  RefreshField: SchemaRefreshField,
  DynamicList: SchemaDynamicList,
  GpsLocation: SchemaGpsLocation,
  AddressAutocomplete: SchemaAddressAutocomplete,
  RestfulAutocomplete: SchemaRestfulAutocomplete,

  DocumentField,
  DocumentVendorDecider,
  DocumentFlowPending,
  DocumentFlowProcessing,
  DocumentFlowCompleted,
};
