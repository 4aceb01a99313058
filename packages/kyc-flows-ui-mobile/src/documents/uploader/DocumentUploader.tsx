/*
 * Draws the upload step of a document: first the choice of sub-type, then a card for each side
 * that the chosen one needs. State and actions come from useUploader, and a press on a card or
 * link goes back through them into its reducer. The page's bottom button starts the upload, so no
 * button for it is drawn here. Problems with a single file appear under its side, while a failed
 * upload gets one notice below the cards.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import {
  Layout,
  Notification,
  ProgressBar,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useOpenPanel } from '../../navigation';
import { ChoiceCard } from '../../schema-components/inputs/ChoiceCard';
import { DocumentIntroduction } from '../statusViews';
import { getSubTypeName, getTextFor, useTranslation } from '../texts';
import { type DocumentVendorProps, useCtaButton } from '../vendorProps';
import { DocumentUploadError } from './errorViews';
import { SideCard } from './SideCard';
import { isComplete } from './uploaderState';
import { useUploader } from './useUploader';

export function DocumentUploader(props: DocumentVendorProps<'upload'>) {
  const { t } = useTranslation();
  const openPanel = useOpenPanel();
  const { context, sides, isUploading, select, capture, remove, upload } = useUploader(props);
  const { selectedSubType, supportedDocuments, docsToUpload } = context;
  // Before a sub-type is chosen, isComplete still asks for a front, finds none and keeps the
  // button disabled.
  useCtaButton({ disabled: !isComplete(context), loading: isUploading, onPress: upload });

  // No card is ever shown as selected, because choosing one replaces this list with the side
  // cards.
  const choices = supportedDocuments.map(({ type }) => (
    <ChoiceCard key={type} isSelected={false} onPress={() => select(type)} role="radio">
      <Text>{getSubTypeName(type)}</Text>
    </ChoiceCard>
  ));
  // The index ties a side to its place in docsToUpload and to its errors: 0 is the front, 1 the
  // back. A lone side is titled after the document type, as "Front" would suggest that a back
  // follows.
  const sideCards = sides.map((side, index) => (
    <Layout key={side} gap={2}>
      <SideCard
        file={docsToUpload[index]?.file}
        isLocked={isUploading}
        onAdd={() => capture(index)}
        onRemove={() => remove(index)}
        title={
          sides.length > 1
            ? t(`ONBOARDING.Docs.Capture.${side}`)
            : getTextFor(props.docType, 'ONBOARDING.Docs.SubType.Other')
        }
      />
      <DocumentUploadError context={context} docsToUploadIndex={index} type="file_error" />
    </Layout>
  ));

  // With a single sub-type there is no link to change it, as createUploaderContext has already
  // chosen it. Progress is compared with undefined because 0 is a real value: it shows the empty
  // bar as the upload starts.
  return (
    <DocumentIntroduction
      docType={props.docType}
      reason={props.reason}
      text={getTextFor(props.docType, 'ONBOARDING.Docs.Instructions')}
    >
      {selectedSubType && choices.length > 1 && (
        <Layout align="center" horizontal justify="between">
          <Text type="label1">{getSubTypeName(selectedSubType)}</Text>
          <TextLink
            onPress={() => !isUploading && select(undefined)}
            text={t('ONBOARDING.Docs.SubType.Change')}
          />
        </Layout>
      )}
      {selectedSubType ? sideCards : choices}
      {context.progress !== undefined && (
        <ProgressBar
          accessibilityLabel={t('ONBOARDING.Docs.Uploading')}
          max={1}
          size="sm"
          value={context.progress}
        />
      )}
      {context.errors.some(({ type }) => type === 'upload_failed') && (
        <Notification
          icon={WarningCircle}
          text={t('ONBOARDING.Docs.ErrorUploadingDocuments')}
          tone="negative"
        />
      )}
      {props.docType === 'Residence' && (
        <TextLink
          onPress={() => openPanel('ProofOfResidencePanel', undefined)}
          text={t('ONBOARDING.Docs.ResidenceHelp')}
        />
      )}
    </DocumentIntroduction>
  );
}
