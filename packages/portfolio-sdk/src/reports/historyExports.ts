/*
 * Provides mutations that request an export of the account's history, either through the general
 * endpoint or as an OTC export. Both take the initiator headers from the hook's params and the
 * content of the request from the variables passed to mutate.
 */
import {
  createHistoryExports,
  type OtcExportRequest,
  requestOtcEmailExport,
  type ZwebOperationRequest,
} from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { withInitiator } from '../initiator';

interface ExportArgs<Call extends (request: never) => Promise<unknown>, Variables> {
  params?: Pick<ZwebOperationRequest, 'options'>;
  options?: Omit<UseMutationOptions<Awaited<ReturnType<Call>>, Error, Variables>, 'mutationFn'>;
}

/**
 * Passes on the headers alone; other request options from the caller are dropped.
 */
const headersOf = (params: ZwebOperationRequest | undefined) => ({
  headers: withInitiator(params?.options).headers,
});

type ExportVariables = Parameters<typeof createHistoryExports>[0];

export const useCreateHistoryExport = ({
  params,
  options,
}: ExportArgs<typeof createHistoryExports, ExportVariables> = {}) =>
  useMutation({
    ...options,
    // The options come after the spread request, so they replace any that the variables carry.
    mutationFn: (request: ExportVariables) =>
      createHistoryExports({ ...request, options: headersOf(params) }),
  });

/** 2017-01-01, in seconds since the epoch. */
const OTC_HISTORY_START = 1_483_228_800;

interface OtcVariables {
  payload: { start_time?: number; end_time?: number; product?: string };
}

/**
 * A start or end of 0 counts as missing, like undefined, and falls back to the default. The end is
 * divided by 1000 to be in seconds like the start. Only 'otc-options' maps to 'options'; any other
 * product, or none, gives 'spot'.
 */
const toOtcRequest = ({ start_time, end_time, product }: OtcVariables['payload']) =>
  ({
    start_date: start_time || OTC_HISTORY_START,
    end_date: end_time || backendNow() / 1000,
    domain: product === 'otc-options' ? 'options' : 'spot',
  }) satisfies OtcExportRequest;

/** The export arrives by e-mail. */
export const useCreateOtcHistoryExport = ({
  params,
  options,
}: ExportArgs<typeof requestOtcEmailExport, OtcVariables> = {}) =>
  useMutation({
    ...options,
    // The payload is completed when mutate is called, so a missing end means the moment of the
    // request, not of the render.
    mutationFn: ({ payload }: OtcVariables) =>
      requestOtcEmailExport({ payload: toOtcRequest(payload), options: headersOf(params) }),
  });
