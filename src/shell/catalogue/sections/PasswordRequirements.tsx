/*
 * Displays the password checklist in a half-fulfilled state, with letter and number met.
 */
import { PasswordRequirements } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Labels for the header and the four rules; the footer is added where the component is used.
 */
const translations = {
  header: 'Your password needs',
  length: 'At least 12 characters',
  number: '1 number',
  specialCharacter: '1 special character',
  letter: '1 letter',
};

/**
 * The flags are fixed, so a change to them must be matched in the example's title.
 */
export default function PasswordRequirementsSection() {
  return (
    <Example title="Two of four rules met" gap={0}>
      <PasswordRequirements
        hasLetter
        hasNumber
        hasLength={false}
        hasSpecialChar={false}
        translations={{ ...translations, footer: 'Don’t use it anywhere else.' }}
      />
    </Example>
  );
}
