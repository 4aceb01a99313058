/*
 * Takes a document from request to share sheet or browser download, and keeps a state that a
 * button can show. The caller supplies a function that fetches the file; handOver awaits it,
 * checks the result and saves it. Failures on that path end in a toast and a returned state.
 * useDownloadDocument is the same path with a report's id as the source.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { openSupportService } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { downloadReport } from '@frontend/portfolio-sdk';
import { watchCustomer } from '@frontend/storage';
import { useState } from 'react';
import { t } from '../texts';
import {
  DocumentCenterErrorCode,
  DocumentCenterException,
  explainRefusal,
  isDocumentCenterException,
} from './errors';
import { type DownloadedFile, saveFile } from './saveFile';

export const LoadingState = {
  initial: 'initial',
  pending: 'pending',
  fulfilled: 'fulfilled',
  rejected: 'rejected',
} as const;
export type LoadingState = (typeof LoadingState)[keyof typeof LoadingState];

async function handOver(fetchFile: () => Promise<DownloadedFile>): Promise<LoadingState> {
  // Taken before the fetch begins, so that a sign-out during the wait is noticed. That case ends
  // as rejected without a toast.
  const hasCustomerLeft = watchCustomer();
  try {
    // Refusals become DC-001 here, and other errors reach the catch below unchanged.
    const file = await fetchFile().catch(explainRefusal);
    // Whoever holds the phone after a sign-out must not be offered the file.
    if (hasCustomerLeft()) return LoadingState.rejected;
    // Thrown inside the try, so an empty file gets the same log entry and toast as a failed
    // request.
    if (file.content.size === 0) {
      throw new DocumentCenterException('The file is empty', DocumentCenterErrorCode.emptyFile);
    }
    await saveFile(file);
    return LoadingState.fulfilled;
  } catch (error) {
    getLogger('documents').warn('A download failed', { error });
    // With no code, as after a lost connection, the toast has neither a context nor a support
    // button.
    const context = isDocumentCenterException(error) ? error.code : undefined;
    ToastService.show({
      tone: 'negative',
      text: t('DOCUMENTS.ERRORS.DOWNLOAD', { context }),
      // Another try would end the same.
      buttonPropsList: context && [
        {
          text: t('COMMON.CONTACT_SUPPORT'),
          onPress: () => void openSupportService.openSupport(),
        },
      ],
    });
    return LoadingState.rejected;
  }
}

/** Fetches one file at a time and gives it to the customer, or says why not. */
export function useDownload() {
  const [loadingState, setLoadingState] = useState<LoadingState>(LoadingState.initial);
  const { withMutex } = useAsyncMutex();
  const download = (fetchFile: () => Promise<DownloadedFile>) =>
    withMutex(async () => {
      // Set inside the mutex, so the state belongs to the download that holds it.
      setLoadingState(LoadingState.pending);
      setLoadingState(await handOver(fetchFile));
    });
  return { download, loadingState };
}

export function useDownloadDocument() {
  const { download, loadingState } = useDownload();
  const downloadFile = (id: string, name: string) =>
    download(async () => ({ id, name, content: (await downloadReport(id)).data }));
  return { downloadFile, loadingState };
}
