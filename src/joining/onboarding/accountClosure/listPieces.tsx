/*
 * Provides the rows and checkboxes of the closure steps. They keep no state: what is selected or
 * confirmed comes in as props, and a press is reported to the owner, whose next render shows the
 * result.
 */
import type { IconComponent } from '@frontend/design-system-core';
import {
  Checkbox,
  CircleIcon,
  Container,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { AccountClosureMultipleSelectProps } from '@frontend/onboarding-mobile/accountClosure';
import { useTranslation } from './texts';

/**
 * React Native doesn't shrink children by default, so without this a long label would run past the
 * edge instead of wrapping.
 */
const SHRINKING = { flexShrink: 1 };

interface ReasonProps {
  text: string;
  value: string;
  selected: boolean;
  onSelect: (value: string) => void;
}

/**
 * The whole row takes the press and tells assistive technology its state, while the Checkbox
 * inside only shows it.
 */
export const AccountClosureReasonListItem = ({ text, value, selected, onSelect }: ReasonProps) => (
  <ListItem
    accessibilityRole="checkbox"
    accessibilityState={{ checked: selected }}
    onPress={() => onSelect(value)}
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel wrap>{text}</ListItem.LeftPrimaryLabel>
    </ListItem.Left>
    <Checkbox selected={selected} />
  </ListItem>
);

/**
 * A text serves as key, label and value at once, so the texts in `data` must be unique.
 */
export const AccountClosureMultipleSelect = ({
  data,
  selectedData,
  onSelect,
}: AccountClosureMultipleSelectProps) => (
  <Container horizontalPaddingSize="md" verticalPaddingSize="none">
    {data.map((text) => (
      <AccountClosureReasonListItem
        key={text}
        onSelect={onSelect}
        selected={selectedData.includes(text)}
        text={text}
        value={text}
      />
    ))}
  </Container>
);

export const AccountClosureConfirmationListItem = ({
  consumerIcon,
  label,
}: {
  consumerIcon: IconComponent;
  label: string;
}) => (
  <Layout align="center" gap={4} horizontal>
    <CircleIcon emphasis="low" icon={consumerIcon} size="md" tone="neutral" />
    <Layout style={SHRINKING}>
      <Text type="label2">{label}</Text>
    </Layout>
  </Layout>
);

/**
 * The value that `onChange` may pass is ignored; the owner flips its own state.
 */
export function AccountClosureAcknowledgement({
  isConfirmed,
  toggle,
}: {
  isConfirmed: boolean;
  toggle: () => void;
}) {
  const { t } = useTranslation();
  return (
    <Checkbox
      label={t('ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CONFIRM_CHECK')}
      onChange={() => toggle()}
      selected={isConfirmed}
      size="lg"
    />
  );
}
