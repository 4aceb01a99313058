/*
 * Turns the errors in the uploader's context into text for the customer. DocumentUploadError picks
 * those of one type, and of one side if asked, and hands them on: a refused document becomes a
 * notice with ways to go on, a refused file becomes lines of red text. A remark is a code, which
 * is looked up among the loaded texts and filled in with the limits that the file broke.
 */
import { Notification, Text } from '@frontend/design-system-ui-kit-mobile';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import type { FileRestrictions } from '@frontend/zweb-internal-handlers';
import { Fragment } from 'react';
import { useCorrectDetails } from '../../flow/useCorrectDetails';
import { useLinkActions } from '../../schema-components/actions/links';
import { sanitizei18nKey, translateText } from '../../schema-components/texts/textKeys';
import {
  type CapturedFile,
  createExtensionsList,
  createMediaTypeList,
  getFileExtension,
  isRemark,
  readableSize,
  remarkLangKeyMap,
} from '../files/restrictions';
import { useTranslation } from '../texts';
import {
  type DocumentError,
  type DocumentUploaderContext,
  filterErrorsBySubType,
} from './uploaderState';

/**
 * Gives undefined for a missing text, so that callers can leave it out rather than show a raw key.
 */
const findText = (key: string) => (loadedTexts.exists(key) ? loadedTexts.t(key) : undefined);

/**
 * Supplies the values that any of the remark texts may have a placeholder for, whichever remark it
 * is. A size of 0 counts as unknown and is left out.
 */
const describeLimits = (limits: FileRestrictions, file: Partial<CapturedFile> = {}) => ({
  min: readableSize(limits.file_size_min),
  max: readableSize(limits.file_size_max),
  wmin: limits.width_min,
  wmax: limits.width_max,
  hmin: limits.height_min,
  hmax: limits.height_max,
  types: createMediaTypeList(findText, limits),
  extensions: createExtensionsList(
    findText,
    limits.extensions.map((extension) => `.${extension}`),
  ),
  type: file.type,
  extension: getFileExtension(file.name),
  size: file.size ? readableSize(file.size) : undefined,
  width: file.width,
  height: file.height,
});

interface RemarkErrorProps {
  remark: string;
  fileRestrictions?: FileRestrictions;
  file?: CapturedFile;
}

export function RemarkError({ remark, fileRestrictions, file }: RemarkErrorProps) {
  // The map below has texts for known remarks alone, so any other goes to translateText as it
  // stands.
  if (!isRemark(remark)) return translateText(remark);
  const values = fileRestrictions && describeLimits(fileRestrictions, file);
  return loadedTexts.t(`ONBOARDING.${remarkLangKeyMap[remark]}`, values);
}

function Verdict({ remarks }: Pick<DocumentError, 'remarks'>) {
  const { t } = useTranslation();
  // A remark without a text of its own falls away, since flatMap drops the empty list. If none is
  // left, the notice has just its title and buttons.
  const reasons = remarks.flatMap(
    (remark) => findText(sanitizei18nKey(`ONBOARDING.Docs.ErrorReasons.${remark}`)) ?? [],
  );
  const correctDetails = useCorrectDetails();
  const { openSupport } = useLinkActions();
  return (
    <Notification
      buttonPropsList={[
        ...(correctDetails ? [{ text: t('kycFlows.Correct.title'), onPress: correctDetails }] : []),
        { text: t('COMMON.CONTACT_SUPPORT'), onPress: () => openSupport() },
      ]}
      direction="stacked"
      text={reasons.join('\n') || undefined}
      title={t('ONBOARDING.Docs.DocumentVerificationFailed.Title')}
      tone="negative"
    />
  );
}

interface DocumentUploadErrorProps {
  context: Pick<DocumentUploaderContext, 'errors' | 'selectedSubType' | 'fileRestrictions'>;
  type: DocumentError['type'];
  /**
   * Counts for file errors only. Left out, it lets the errors of both sides through.
   */
  docsToUploadIndex?: number;
}

export function DocumentUploadError({
  context,
  type,
  docsToUploadIndex,
}: DocumentUploadErrorProps) {
  const isForAnySide = type !== 'file_error' || docsToUploadIndex === undefined;
  return filterErrorsBySubType(context.errors, context.selectedSubType)
    .filter((error) => error.type === type)
    .filter((error) => isForAnySide || error.docsToUploadIndex === docsToUploadIndex)
    .map(({ remarks, file, docsToUploadIndex: side }) => {
      // The remarks are joined with commas in the key: side 0 with remarks "a" and "b" gives
      // "0/a,b".
      const key = `${side}/${remarks}`;
      if (type === 'document_verification_failed') return <Verdict key={key} remarks={remarks} />;
      // Nothing is drawn for a failed upload, which DocumentUploader reports itself, nor for a
      // file error that lacks its file or remarks.
      if (type !== 'file_error' || !file || remarks.length === 0) return null;
      return (
        <Text key={key} accessibilityRole="alert" tone="negative" type="body1">
          {remarks.map((remark, place) => (
            <Fragment key={remark}>
              {place > 0 && '\n'}
              <RemarkError
                file={file}
                fileRestrictions={context.fileRestrictions}
                remark={remark}
              />
            </Fragment>
          ))}
        </Text>
      );
    });
}
