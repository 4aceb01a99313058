/*
 * Shows a header, a wrapping list with one badge for each password rule, and a footer if there is
 * one. A fixed table pairs the flag of a rule with its translated text, so the caller passes
 * booleans and strings and the password itself never comes here. Each label turns its flag into an
 * icon, a tone and a spoken sentence.
 */
import { CheckSmall, CloseSmall } from '@frontend/design-system-icons';
import { Badge } from '../Badge';
import { Layout } from '../Layout';
import { Text } from '../Text';
import { useTranslation } from '../texts';

export interface PasswordRequirementsProps {
  hasLength: boolean;
  hasNumber: boolean;
  hasSpecialChar: boolean;
  hasLetter: boolean;
  translations: {
    header: string;
    length: string;
    number: string;
    specialCharacter: string;
    letter: string;
    footer?: string;
  };
}

/**
 * `flag` and `text` are names of props: `hasLength` picks the boolean and `length` the label in
 * `translations`. The order here is the order on the screen. Without `as const` the names would
 * widen to `string` and could no longer index the props.
 */
const RULES = [
  { key: 'LENGTH_REQUIREMENT', flag: 'hasLength', text: 'length' },
  { key: 'NUMBER_REQUIREMENT', flag: 'hasNumber', text: 'number' },
  { key: 'SPECIAL_CHAR_REQUIREMENT', flag: 'hasSpecialChar', text: 'specialCharacter' },
  { key: 'LETTER_REQUIREMENT', flag: 'hasLetter', text: 'letter' },
] as const;

export function RequirementLabel({
  isRequirementMet,
  label,
}: {
  isRequirementMet: boolean;
  label: string;
}) {
  const { t } = useTranslation();
  // The badge tells the state by icon and tone alone, so the spoken label has to put it into
  // words.
  const state = isRequirementMet ? 'designSystem.ruleMet' : 'designSystem.ruleNotMet';
  return (
    <Layout
      accessible
      shrink
      aria-label={t(state, { rule: label })}
      role="listitem"
      testID={`requirementLabel.${label}`}
    >
      <Badge
        emphasis="low"
        iconRight={isRequirementMet ? CheckSmall : CloseSmall}
        size="sm"
        text={label}
        tone={isRequirementMet ? 'positive' : 'neutral'}
      />
    </Layout>
  );
}

/** Shows which rules a new password meets. The screen with the field does the checking. */
export const PasswordRequirements = ({ translations, ...flags }: PasswordRequirementsProps) => (
  <>
    <Text spacingBottom={3} tone="neutral" type="body3">
      {translations.header}
    </Text>
    <Layout horizontal wrap align="start" gap={3} role="list">
      {RULES.map(({ key, flag, text }) => (
        <RequirementLabel key={key} isRequirementMet={flags[flag]} label={translations[text]} />
      ))}
    </Layout>
    {translations.footer ? (
      <Text spacingTop={6} tone="neutral" type="body3">
        {translations.footer}
      </Text>
    ) : null}
  </>
);
