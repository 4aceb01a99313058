/*
 * Fills the screen when there are no documents to list, either because loading failed or because
 * there are none of this type. The error has general texts and can offer a retry; the empty state
 * takes its texts from the report type.
 */
import { Documents, Warning } from '@frontend/design-system-mobile-illustrations';
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { type ReportType, textsOf } from './reportType';
import { useTranslation } from './texts';

const ILLUSTRATION_WIDTH = 116;

export function DocumentsEmptyState({
  variant,
  isError,
  onRetry,
}: {
  variant: ReportType;
  isError?: boolean;
  onRetry?: () => void;
}) {
  const { t } = useTranslation();
  // Without `onRetry` the error's `action` is undefined, so there is nothing to press.
  const message = isError
    ? {
        title: t('DOCUMENTS.ERRORS.GENERIC_ERROR.TITLE'),
        body: t('DOCUMENTS.ERRORS.GENERIC_ERROR.TEXT'),
        action: onRetry && { text: t('COMMON.RETRY'), onPress: onRetry },
      }
    : {
        title: t(`${textsOf(variant)}.EMPTY.TITLE`),
        body: t(`${textsOf(variant)}.EMPTY.SUBTITLE`),
      };
  return (
    <StateMessage
      {...message}
      illustration={isError ? Warning : Documents}
      illustrationWidth={ILLUSTRATION_WIDTH}
      size="screen"
    />
  );
}
