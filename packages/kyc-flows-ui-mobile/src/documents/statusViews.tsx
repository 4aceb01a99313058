/*
 * Shows the customer how a document stands: what is asked for, received, accepted, or could not be
 * started. These views take their wording from the document type. DocumentFlowPending also
 * connects the screen's button to the flow, by way of the continue event, and
 * DocumentUploaderError logs what it was given.
 */
import { CheckCircle, Info, WarningCircle } from '@frontend/design-system-icons';
import { Layout, Notification, Text } from '@frontend/design-system-ui-kit-mobile';
import type { DataProperty, DocumentRejection, UiNode } from '@frontend/kyc-flows';
import { getLogger } from '@frontend/logger';
import { type ReactNode, useEffect } from 'react';
import { useLinkActions } from '../schema-components/actions/links';
import {
  useActiveScreen,
  useKycFlowCollectionContext,
} from '../schema-components/collectionContext';
import { SchemaSpinner } from '../schema-components/display/Spinner';
import { emitKycFlowDocumentContinue, useKycFlowDocumentContinueEvent } from './channels';
import { getDocTypeName, Trans, useTranslation } from './texts';
import { DocumentUploadError } from './uploader/errorViews';
import { toVerdictErrors } from './uploader/uploaderState';
import { useCtaButton } from './vendorProps';

interface IntroductionProps {
  docType: string;
  text: string;
  reason?: DocumentRejection;
  children?: ReactNode;
}

/**
 * Follows the first child at each level, so a text nested at the very start counts, but one that
 * comes after an icon does not.
 */
const beginsWithText = (node?: UiNode): boolean =>
  node !== undefined && (node.type === 'text' || beginsWithText(node.children?.[0]));

/** The page's heading, unless the layout has given it one. */
function DocumentName({ docType }: { docType: string }) {
  // With a heading in the layout the name steps back to a label, though screen readers still meet
  // it as a header.
  const hasHeading = beginsWithText(useActiveScreen()?.screen);
  return (
    <Text accessibilityRole="header" type={hasHeading ? 'label1' : 'editorial4'}>
      {getDocTypeName(docType)}
    </Text>
  );
}

/** What is asked for, and why the last one was refused, above a vendor's own controls. */
export const DocumentIntroduction = ({ docType, text, reason, children }: IntroductionProps) => (
  <Layout gap={3} grow spacingBottom={4} spacingHorizontal={6}>
    <Layout gap={2} spacingBottom={3}>
      <DocumentName docType={docType} />
      <Text tone="neutral" type="body1">
        {text}
      </Text>
    </Layout>
    <DocumentUploadError
      context={{ errors: toVerdictErrors(reason) }}
      type="document_verification_failed"
    />
    {children}
  </Layout>
);

/**
 * Carries no button of its own; DocumentFlowPending adds that around it.
 */
export function DocumentReceived({ docType }: { docType: string }) {
  const { t } = useTranslation();
  return (
    <Layout grow spacingHorizontal={6} spacingTop={5}>
      <Notification
        icon={Info}
        text={t('ONBOARDING.Docs.DocTypePendingInformation')}
        title={t('ONBOARDING.Docs.DocTypePending', { docType: getDocTypeName(docType) })}
        tone="info"
      />
    </Layout>
  );
}

/**
 * The default is used both to send and to compare the event, so the two agree when no type is
 * given.
 */
export function DocumentFlowPending({ docType = 'Identity' }: { docType?: string }) {
  const { onContinue } = useKycFlowCollectionContext();
  // Only sends the event; the listener below is what moves the flow on, so the same event sent
  // from elsewhere for this type has the same effect.
  useCtaButton({ onPress: () => emitKycFlowDocumentContinue({ docType }) });
  // Events for another type are ignored, and without an onContinue nothing happens.
  useKycFlowDocumentContinueEvent((event) => event.docType === docType && onContinue?.());
  return <DocumentReceived docType={docType} />;
}

export const DocumentFlowProcessing = () => <SchemaSpinner />;

export function DocumentFlowCompleted({ field }: { field: DataProperty }) {
  const { t } = useTranslation();
  const docType = getDocTypeName(field.docType ?? 'Identity');
  return (
    <Layout spacingHorizontal={6} spacingTop={5}>
      <Notification
        icon={CheckCircle}
        title={t('ONBOARDING.Docs.DocTypeCompleted', { docType })}
        tone="positive"
      />
    </Layout>
  );
}

export function DocumentUploaderError({ errors, retry }: { errors: unknown[]; retry: () => void }) {
  const { t } = useTranslation();
  const { openSupport } = useLinkActions();
  // Runs on mount and whenever the errors array is a different one, so a caller that builds a new
  // array on each render would log each time. The errors are joined into one string for the tag.
  useEffect(() => {
    getLogger('onboarding-document-uploader').error(
      'Error rendering correct document upload component',
      { tags: { errors: errors.join(', ') } },
    );
  }, [errors]);
  // Has no words of its own: Trans fills it with the part of the translated sentence marked
  // 'support', so that name must stay the same in the text and here.
  const support = (
    <Text accessibilityRole="link" onPress={() => openSupport()} tone="brand" type="body2" />
  );
  return (
    <Notification
      buttonPropsList={[
        { text: t('kycFlows.Error.submit.label'), emphasis: 'high', onPress: () => retry() },
      ]}
      direction="stacked"
      icon={WarningCircle}
      spacingHorizontal={6}
      text={
        <Text type="body2">
          <Trans components={{ support }} i18nKey="kycFlows.Error.Paragraph1" />
        </Text>
      }
      title={t('kycFlows.Error.Header')}
      tone="negative"
    />
  );
}
