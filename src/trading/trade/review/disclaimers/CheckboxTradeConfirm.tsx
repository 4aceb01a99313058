/*
 * Shows a checkbox with its text and an optional info button, wrapped in a field that takes part
 * in the validation of the surrounding screen. The caller holds the ticked state, and the field is
 * valid only while the box is ticked.
 */
import { Info } from '@frontend/design-system-icons';
import {
  Checkbox,
  CircleIcon,
  Layout,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';
import { ValidatedField } from './ValidatedField';

interface CheckboxTradeConfirmProps {
  isChecked: boolean;
  /** A toggle: it is given no value. */
  onChange: () => void;
  /**
   * Without it the info button is left out.
   */
  onInfoPress?: () => void;
  text: string;
  errorMessage: string;
}

export function CheckboxTradeConfirm({
  isChecked,
  onChange,
  onInfoPress,
  text,
  errorMessage,
}: CheckboxTradeConfirmProps) {
  const { t } = useTranslation();
  // The id is fixed, and fields are kept by id, so one set of fields has room for a single such
  // checkbox: a second would replace the first one's validation.
  return (
    <ValidatedField errorMessage={errorMessage} id="trade-confirm-checkbox" isValid={isChecked}>
      <Layout align="center" gap={4} horizontal>
        <Checkbox accessibilityLabel={text} onChange={onChange} selected={isChecked} size="lg" />
        <Text flex={1} onPress={onChange} type="body2">
          {text}
        </Text>
        {onInfoPress && (
          <Touchable
            accessibilityLabel={t('COMMON.LEARN_MORE')}
            accessibilityRole="button"
            onPress={onInfoPress}
          >
            <CircleIcon emphasis="low" icon={Info} size="sm" />
          </Touchable>
        )}
      </Layout>
    </ValidatedField>
  );
}
