/*
 * The button that confirms an amount, wrapped so that the Enter key presses it too; the steps
 * share it and decide themselves when it is disabled.
 */
import { Button, PressedByEnter } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

interface Props {
  onConfirm: () => void;
  disabled?: boolean;
}

export function EarnConfirmAmountButton({ onConfirm, disabled = false }: Props) {
  const { t } = useTranslation();
  return (
    <PressedByEnter>
      <Button
        disabled={disabled}
        onPress={() => onConfirm()}
        size="xxl"
        text={t('EARN_INPUT_FLOW.ACTIONS.CONFIRM_AMOUNT')}
      />
    </PressedByEnter>
  );
}
