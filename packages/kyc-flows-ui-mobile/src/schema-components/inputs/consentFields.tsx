/*
 * Lets the customer agree to something, and offers a pressable text for switching between two
 * states. The tick box flips a boolean answer and leaves submitting to the screen. `SchemaAccept`
 * falls back on that tick box unless agreeing itself moves the flow on, in which case its button
 * sets the answer and submits in one call. The toggle keeps no state and shows the text for the
 * status it is given.
 */
import type { TextType } from '@frontend/design-system-core';
import { MainAction, Text } from '@frontend/design-system-ui-kit-mobile';
import { shouldSubmitOnAgreement } from '../../machine/agreementRules';
import { useKycFlowsMachine } from '../../machine/machineContext';
import { useTranslation } from '../../texts';
import { useActiveScreen, useKycFlowCollectionContext } from '../collectionContext';
import { SchemaText } from '../texts/SchemaText';
import { translateText } from '../texts/textKeys';
import { ChoiceCard } from './ChoiceCard';
import { FieldFrame, type FieldProps, getFieldPosition } from './FieldFrame';
import { getFieldName, getLabelKey } from './fieldTexts';

export function SchemaCheckbox({
  type = 'body2',
  ...props
}: FieldProps<boolean> & { type?: TextType }) {
  const { value, onChange, error, context } = props;
  // Only `true` counts as selected, while a press negates the value, so an unanswered field goes
  // from undefined to `true`.
  return (
    <FieldFrame {...props}>
      <ChoiceCard
        groupPosition={getFieldPosition(props)}
        hasError={Boolean(error)}
        isSelected={value === true}
        onPress={() => onChange(!value)}
        role="checkbox"
      >
        <SchemaText
          context={context}
          i18nKey={getLabelKey(props) || getFieldName(props)}
          type={type}
        />
      </ChoiceCard>
    </FieldFrame>
  );
}

const LONGEST_BUTTON_TEXT = 28;

/** A button where agreeing is the way on, and a tick box where the screen has another. */
export function SchemaAccept(props: FieldProps<boolean>) {
  const { t } = useTranslation();
  const { flow } = useKycFlowsMachine().state.context;
  const { onSetAndSubmit, isSubmitting } = useKycFlowCollectionContext();
  const page = useActiveScreen();
  // One of two conditions is enough: the agreement rules pick out this field in this flow, or the
  // screen hides its continue button, where a tick box would leave no way to submit.
  const isWayOn =
    shouldSubmitOnAgreement(props.name, flow?.name, flow?.title) ||
    page?.screen.props?.hideContinue;
  // Placed after the hooks, so that their order is the same whichever form is drawn.
  if (!isWayOn) return <SchemaCheckbox {...props} />;

  const labelKey = getLabelKey(props) || 'kycFlows.Form.agree_and_continue';
  const label = translateText(labelKey, props.context);
  // Measured after translation, so one key may fit in one language and not in another. A label of
  // 28 characters goes on the button; one of 29 is shown above it, and the button gets the general
  // wording.
  const fitsButton = label.length <= LONGEST_BUTTON_TEXT;
  return (
    <FieldFrame {...props}>
      {!fitsButton && (
        <SchemaText
          context={props.context}
          i18nKey={labelKey}
          spacingBottom={2}
          tone="neutral"
          type="body2"
        />
      )}
      <MainAction
        loading={isSubmitting}
        onPress={() => onSetAndSubmit({ [props.name]: true })}
        text={fitsButton ? label : t('kycFlows.Form.agree_and_continue')}
      />
    </FieldFrame>
  );
}

interface SchemaToggleProps {
  hidden?: boolean;
  status?: string;
  ctas?: { on: string; off: string };
  onClick?: () => void;
}

export function SchemaToggle({ hidden, status, ctas, onClick }: SchemaToggleProps) {
  if (hidden) return null;
  // Any status but `on`, a missing one included, shows the `off` text. A press does nothing unless
  // `onClick` really is a function.
  return (
    <Text onPress={() => typeof onClick === 'function' && onClick()} tone="brand" type="body1">
      {translateText(ctas?.[status === 'on' ? 'on' : 'off'] ?? '')}
    </Text>
  );
}
