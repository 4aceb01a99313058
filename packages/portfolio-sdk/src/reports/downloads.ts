/*
 * Fetches a finished report or history export as a file, adding the initiator to both requests.
 */
import * as operations from '@frontend/zweb-internal-handlers';
import type { HttpResponse } from '@frontend/zweb-request';
import { withInitiator } from '../initiator';

/**
 * Reads the body as a Blob, so the caller gets the file's bytes and not a parsed answer.
 */
const custom = { parser: (response: HttpResponse) => (response as Response).blob() };

export const downloadReport = (id: string, initiator?: string) =>
  operations.downloadReport({ path: { id }, custom, options: withInitiator({}, initiator) });

export const downloadHistoryExport = ({
  path,
  options,
}: {
  path: { exportId: string };
  options?: operations.ZwebOperationRequest['options'];
}) => operations.downloadHistoryExports({ path, custom, options: withInitiator(options) });
