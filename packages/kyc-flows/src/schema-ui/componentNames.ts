/*
 * Decides which registered component draws a layout node or a field, as names only; finding the
 * component is left to the caller. For a field the more specific hint wins: document type,
 * explicit component, format, data source, and finally the shape of the data and the number of its
 * choices. The tables are Maps, so a key from the schema such as 'constructor' finds nothing
 * instead of an inherited member.
 */
import { type DataProperty, getChoices, isDocumentType } from './dataSchema';

/** Node kind to the name of its component in the registry. */
export const NODE_COMPONENTS = new Map(
  Object.entries({
    text: 'Text',
    'gradient-text': 'GradientText',
    image: 'Image',
    illustration: 'Illustration',
    button: 'Button',
    'link-button': 'LinkButton',
    'bottom-sheet-button': 'BottomSheetButton',
    notification: 'Notification',
    'circle-icon': 'CircleIcon',
    icon: 'Icon',
    badge: 'Badge',
    card: 'Card',
    divider: 'Divider',
    spinner: 'Spinner',
    toggle: 'Toggle',
    'assessment-summary': 'AssessmentSummary',
    'context-viewer': 'ContextViewer',
    'progress-stepper': 'ProgressStepper',
    'documents-list': 'VerificationDocumentsList',
  }),
);

/** By "ui:component". */
const NAMED_INPUTS = new Map(
  Object.entries({
    agreement: 'Accept',
    checkbox: 'Checkbox',
    radio: 'RadioButton',
    text: 'TextField',
    'single-select': 'SingleSelect',
    'multi-select': 'MultiSelect',
    dropdown: 'Dropdown',
    'multi-select-dropdown': 'MultiSelectDropdown',
    'dynamic-list': 'DynamicList',
    'plaid-idv': 'PlaidKycAutofill',
  }),
);

/**
 * These formats outrank the type and any choices: a 'country' field is a Dropdown however few its
 * choices are.
 */
const INPUTS_BY_FORMAT = new Map(
  Object.entries({
    date: 'DateField',
    phone: 'PhoneField',
    otp: 'OTPField',
    resend: 'RefreshField',
    address: 'AddressAutocomplete',
    country: 'Dropdown',
    gps_location: 'GpsLocation',
  }),
);

/** More choices than this go into a panel. */
const MOST_CHOICES_IN_PLACE = 7;

/** The registry name of a field's input; nothing for a "ui:component" that is unknown. */
export function getInputName(property: DataProperty, component?: string): string | undefined {
  if (isDocumentType(property)) return 'DocumentField';
  // An explicit name does not fall back on the guesses below.
  if (component) return NAMED_INPUTS.get(component);
  const byFormat = INPUTS_BY_FORMAT.get(property.format ?? '');
  if (byFormat) return byFormat;
  if (property.datasource) return 'RestfulAutocomplete';
  if (property.type === 'object') return 'Layout';

  // A list keeps its choices on its items, any other property on itself.
  const choices = getChoices(property.items ?? property);
  // Seven choices remain in place and give a SingleSelect; the eighth makes it a Dropdown. A list
  // switches at the same point.
  const isLong = (choices?.length ?? 0) > MOST_CHOICES_IN_PLACE;
  if (property.type === 'array') {
    if (property.items?.format === 'country' || isLong) return 'MultiSelectDropdown';
    return choices ? 'MultiSelect' : 'DynamicList';
  }
  if (choices) return isLong ? 'Dropdown' : 'SingleSelect';
  if (property.type === 'boolean') return 'Checkbox';
  return property.type === 'number' || property.type === 'integer' ? 'NumberField' : 'TextField';
}
