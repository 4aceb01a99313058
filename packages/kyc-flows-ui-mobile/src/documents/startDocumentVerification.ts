/*
 * Starts the verification of documents on the server and gives a component its result, errors,
 * loading state and a way to retry. A failed request is repeated at once, without a pause, and
 * only the last error is kept. Each run puts its own object in latestRun, by which an outdated run
 * knows to stop.
 */
import {
  type StartedDocumentVerification,
  startVerificationOfDocuments,
} from '@frontend/zweb-internal-handlers';
import { useCallback, useEffect, useRef, useState } from 'react';

export const RETRY_COUNT = 4;

type Request = [
  documents: readonly { document_type: string }[],
  overrides?: readonly string[],
  uboId?: string,
];

export async function startDocumentVerification(...[documents, overrides = [], uboId]: Request) {
  const { data } = await startVerificationOfDocuments({
    payload: {
      documents,
      ...(overrides.length > 0 && { persona_template_overrides: overrides }),
      ...(uboId && { ubo_id: uboId }),
    },
  });
  return data.result;
}

interface Start {
  result?: StartedDocumentVerification;
  errors: unknown[];
  isLoading: boolean;
}

async function startWithRetries(request: Request, isWanted: () => boolean, left = RETRY_COUNT) {
  try {
    return { result: await startDocumentVerification(...request), errors: [] };
  } catch (error) {
    // Counts this attempt too, so 4, 3, 2, 1 makes four requests at most.
    if (left === 1 || !isWanted()) return { errors: [error] };
  }
  return startWithRetries(request, isWanted, left - 1);
}

export function useStartDocumentVerification(...[documents, overrides = [], uboId]: Request) {
  const [state, setState] = useState<Start>({ errors: [], isLoading: true });
  const latestRun = useRef<object>(undefined);
  // Compared as text, so that new arrays with the same content don't start another run.
  const requestText = JSON.stringify([documents, overrides, uboId]);

  const retry = useCallback(async () => {
    const request: Request = JSON.parse(requestText);
    if (request[0].length === 0) return;
    const run = {};
    latestRun.current = run;
    const isWanted = () => latestRun.current === run;
    setState((before) => ({ ...before, isLoading: true }));
    const outcome = await startWithRetries(request, isWanted);
    // A failure carries no result, so an earlier one stays in the state.
    if (isWanted()) setState((before) => ({ ...before, ...outcome, isLoading: false }));
  }, [requestText]);

  useEffect(() => {
    void retry();
    return () => {
      // Makes isWanted false for a run still under way.
      latestRun.current = undefined;
    };
  }, [retry]);
  return { ...state, retry };
}
