import { getLogger } from '@frontend/logger';
import {
  loginSuccess,
  saveCsrfAuthToken,
  sessionService,
  setAuthenticated,
  setCsrfAuthToken,
} from '@frontend/monorepo-auth-native-legacy';
import type { Dispatch } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { INITIATOR, requestOptions } from '../initiator';
import { loginV2 } from '../operations';
import { readSessionHeaders } from '../session/readSessionHeaders';
import { startSessionWithPow } from '../session/startSessionWithPow';
import type { SignInRequest } from './signInRequest';

const logger = getLogger('sign-in');

export const initSessionAndGetChallenge2Solution = (signal?: AbortSignal) =>
  startSessionWithPow(INITIATOR, signal);

const toPayload = ({
  type,
  username,
  password,
  assertion,
  tfa,
  tfaMethodId,
  deviceName,
}: SignInRequest) => ({
  credentials: {
    type,
    ...(type === 'username_password' && { user_identifier: username, password }),
    ...(type === 'passkey' && { assertion }),
  },
  ...(tfa && { tfa: { otp: tfa, otp_id: tfaMethodId } }),
  device_name: deviceName,
});

type ReadHeaders = () => ReturnType<typeof readSessionHeaders>;

/** A session that cannot be kept is given up: its cookie would go on opening the customer's data. */
async function keepSession(readHeaders: ReadHeaders) {
  try {
    logger.info('Getting the CSRF token');
    const headers = readHeaders();
    logger.info('Saving the session');
    await sessionService.saveSession(undefined, true);
    await saveCsrfAuthToken(headers.csrfAuth);
    return headers;
  } catch (error) {
    await sessionService.clearSession();
    throw error;
  }
}

/** The store hears of the customer only once the session is safe on the device. */
export async function enterSession(dispatch: Dispatch, readHeaders: ReadHeaders) {
  const { csrfAuth, fdtId } = await keepSession(readHeaders);
  dispatch(loginSuccess());
  dispatch(setAuthenticated(true, fdtId));
  // The customer's data loads on this one, which finds the two above in the store.
  dispatch(setCsrfAuthToken(csrfAuth));
}

export const createSignInAndSaveSession =
  (dispatch: Dispatch) =>
  async (request: SignInRequest, signal?: AbortSignal): Promise<void> => {
    logger.info('Running loginV2 to get loginResponseHeaders');
    const solution = await initSessionAndGetChallenge2Solution(signal);
    const { response } = await loginV2({
      headers: { 'x-pow': solution },
      payload: toPayload(request),
      options: { ...requestOptions, signal },
    });
    await enterSession(dispatch, () => readSessionHeaders(response));
    logger.info('Session saved successfully via loginV2');
  };

/**
 * An attempt ends with the screen that made it. Its late answer would otherwise sign in someone who
 * has left, or put its session in the place of the next customer's.
 */
export function useSignInAndSaveSession() {
  const dispatch = useDispatch();
  const screenLife = useRef<AbortController>(undefined);
  useEffect(() => {
    const controller = new AbortController();
    screenLife.current = controller;
    return () => controller.abort();
  }, []);
  return (request: SignInRequest) =>
    createSignInAndSaveSession(dispatch)(request, screenLife.current?.signal);
}
