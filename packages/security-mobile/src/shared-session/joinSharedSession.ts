/*
 * Turns a session shared by another app into this app's own, in strict order: owner check, cookie,
 * status request, then entry. Each ending is a returned outcome, and after the owner check no
 * failure leaves the cookie behind unattended: clearing it is attempted first.
 */
import { keychain } from '@frontend/keychain';
import { sessionService, sessionStatus } from '@frontend/monorepo-auth-native-legacy';
import type { Dispatch } from '@reduxjs/toolkit';
import { requestOptions } from '../initiator';
import { enterSession } from '../sign-in/signInAndSaveSession';
import { type SharedSession, withdrawSharedSession } from './sharedSession';

/**
 * Opens the account without a password, so only for the device's owner. Only the backend knows whether
 * the other app's session still holds.
 */
export async function joinSharedSession(
  dispatch: Dispatch,
  { sessionId, csrfAuth }: SharedSession,
  signal: AbortSignal | undefined,
): Promise<'joined' | 'ended' | 'failed' | 'refused'> {
  const isOwner = await keychain.confirmOwner().then(
    () => true,
    () => false,
  );
  if (!isOwner) return 'refused';
  try {
    // Must precede the status request, which isn't given the session id itself.
    await sessionService.setSessionCookie(sessionId);
    const { data } = await sessionStatus({ options: { ...requestOptions, signal } });
    if (data.result.authenticated) {
      await enterSession(dispatch, () => ({ csrfAuth, fdtId: undefined }));
      return 'joined';
    }
    // Withdrawn as well as cleared, so that a dead session isn't offered again.
    await Promise.all([sessionService.clearSession(), withdrawSharedSession(sessionId)]);
    return 'ended';
  } catch {
    // `allSettled` keeps a failed clearing from replacing the 'failed' outcome with a rejection.
    await Promise.allSettled([sessionService.clearSession()]);
    return 'failed';
  }
}
