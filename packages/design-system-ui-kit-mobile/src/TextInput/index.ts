export { GrowingTextInput } from './GrowingTextInput';
export type { NumberFieldFormat } from './numberField';
export { PasswordInput, type PasswordInputProps } from './PasswordInput';
export { sendOnEnter } from './sendOnEnter';
export { TextInput, type TextInputProps } from './TextInput';
export type { TextInputHandle } from './useFieldHandle';
export type { TextInputSize, TextInputVariant } from './useTextInputStyle';
