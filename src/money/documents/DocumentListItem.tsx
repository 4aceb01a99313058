/*
 * Renders one report as a row with its name, its time of creation and a download button. While the
 * list is loading it is rendered without data and shows placeholders in the same layout, with no
 * button.
 */
import { Download, File } from '@frontend/design-system-icons';
import { IconButton, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import type { ReportRecord } from '@frontend/zweb-internal-handlers';
import { LoadingState, useDownloadDocument } from './download/useDownloadDocument';
import { useTranslation } from './texts';

/** A skeleton without its data. */
export function DocumentListItem({ data }: { data?: ReportRecord }) {
  // The hooks run with or without data, so their order stays the same if a skeleton gets its data
  // later.
  const { t } = useTranslation();
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const { downloadFile, loadingState } = useDownloadDocument();
  // `created_at` is in seconds and `Date` takes milliseconds: 1767225600 becomes 1767225600000,
  // the start of 2026 in UTC.
  return (
    <ListItem icon={<ListItem.CircleIcon icon={File} tone="neutral" />}>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton={!data} wrap>
          {data?.name}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel skeleton={!data} skeletonWidth={100}>
          {data && formatTime(new Date(data.created_at * 1000))}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      {data && (
        <ListItem.Right>
          <IconButton
            accessibilityLabel={t('DOCUMENTS.DOWNLOAD', { name: data.name })}
            emphasis="none"
            icon={Download}
            loading={loadingState === LoadingState.pending}
            onPress={() => void downloadFile(data.id, data.name)}
            size="sm"
            tone="neutral"
          />
        </ListItem.Right>
      )}
    </ListItem>
  );
}
