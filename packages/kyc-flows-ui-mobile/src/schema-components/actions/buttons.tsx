/*
 * Renders the buttons that a form's schema describes. The link and sheet buttons reuse
 * `SchemaButton` and supply their own press, while the form's context tells whether a submission
 * is running.
 */
import { isPro } from '@frontend/design-system-core';
import { Button, type ButtonProps, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { Operation } from '@frontend/kyc-flows';
import { useState } from 'react';
import { type KycPanelParams, useOpenPanel } from '../../navigation';
import { pickSpacing } from '../attributes';
import { useKycFlowCollectionContext } from '../collectionContext';
import { translateText } from '../texts/textKeys';
import { useOpenLink } from './links';
import {
  getOperationName,
  useGenerateHandleOperationFunction,
  useHandleOperation,
} from './operations';

export interface SchemaButtonProps extends ButtonProps {
  onPress?: () => void;
  operation?: Operation;
  context?: object;
}

const FULL_WIDTH = { display: 'flex', width: '100%' } as const;

export function SchemaButton(props: SchemaButtonProps) {
  const { text = '', operation, emphasis, tone, size = isPro ? 'xl' : 'md', fullWidth } = props;
  const { onContinue, isSubmitting } = useKycFlowCollectionContext();
  // An operation that yields a handler wins. `onPress` counts when there's no operation, or when
  // the form offers no handler for it.
  const press =
    useHandleOperation(useGenerateHandleOperationFunction(), operation) ?? props.onPress;
  // Of several buttons, only the one that began the submission shows it.
  const [wasPressed, setWasPressed] = useState(false);
  const [wasSubmitting, setWasSubmitting] = useState(isSubmitting);
  // Compares with the previous render's value, so this runs once per change and needs no effect.
  // Clearing `wasPressed` when a submission ends keeps this button from showing the next one,
  // which another button may begin.
  if (isSubmitting !== wasSubmitting) {
    setWasSubmitting(isSubmitting);
    if (!isSubmitting) setWasPressed(false);
  }
  // Without an explicit `disabled`, a submit button is disabled as long as the form gives no
  // `onContinue`. An explicit false keeps it enabled.
  return (
    <Layout style={fullWidth && FULL_WIDTH}>
      <Button
        {...pickSpacing(props)}
        {...{ emphasis, size, tone }}
        disabled={props.disabled ?? (getOperationName(operation) === 'submit' && !onContinue)}
        fullWidth={fullWidth ?? true}
        loading={isSubmitting && wasPressed}
        onPress={() => {
          // Drops presses during a submission while the button keeps its enabled look.
          if (isSubmitting) return;
          setWasPressed(operation !== undefined);
          press?.();
        }}
        text={translateText(text, props.context)}
      />
    </Layout>
  );
}

export interface LinkAttributes {
  href?: string;
  target?: string;
}

export function SchemaLinkButton({
  href = '',
  target,
  ...button
}: SchemaButtonProps & LinkAttributes) {
  const openLink = useOpenLink();
  // Replaces an `onPress` from the schema, but an `operation` with a handler would still win over
  // the link.
  return <SchemaButton {...button} onPress={() => openLink(href, target)} />;
}

/** Opens a sheet that explains. */
export function SchemaBottomSheetButton({
  headerKey,
  descriptionKey,
  ...button
}: SchemaButtonProps & KycPanelParams['InfoPanel']) {
  // The emphasis and tone below precede the spread, so the schema can change them; the press
  // follows it and can't be changed that way.
  const openPanel = useOpenPanel();
  return (
    <SchemaButton
      emphasis="none"
      tone="brand"
      {...button}
      onPress={() => openPanel('InfoPanel', { headerKey, descriptionKey })}
    />
  );
}
