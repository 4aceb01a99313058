/*
 * Creates the connection between the customer's account and an app, as a mutation. A demand for a
 * trusted device comes back as an ordinary outcome, on which useConnectApp starts the
 * verification; other failures are thrown, which makes its retry wait and try again.
 */
import { getLogger } from '@frontend/logger';
import {
  createOAuthConnection,
  invalidateOperations,
  listOAuthConnectionsCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { requestOptions } from '../initiator';

const logger = getLogger('useCreateOAuthConnection');

export interface ConnectionOutcome {
  type: 'Success' | 'TrustedDeviceRequired';
}

export const hasRequireTrustedDeviceError = (errors: readonly { type?: string }[] = []) =>
  errors.some(({ type }) => type === 'Trusted device required');

/**
 * The error entries can sit on the error itself or in its response data, so both lists are joined.
 * Errors of another kind give an empty list and are thrown on by the mutation.
 */
function errorsOf(error: unknown) {
  if (!isZwebRequestError(error)) return [];
  const inBody = (error.zwebData as { errors?: unknown } | undefined)?.errors;
  return [...(error.zwebErrors ?? []), ...(Array.isArray(inBody) ? inBody : [])];
}

export function useCreateOAuthConnection({ userAgent }: { userAgent: string }) {
  const queryClient = useQueryClient();
  return useMutation({
    async mutationFn({
      client,
      scopes,
    }: {
      client: { id: string };
      scopes: readonly string[];
    }): Promise<ConnectionOutcome> {
      logger.info('Calling createOAuthConnection endpoint.', {
        extra: { clientId: client.id, scopes, userAgent },
      });
      // The scopes travel as one string: ['a:read', 'b:write'] becomes 'a:read b:write'.
      const payload = { client: client.id, scope: scopes.join(' '), device: userAgent };
      try {
        await createOAuthConnection({ payload, options: requestOptions });
        logger.info('createOAuthConnection succeeded.');
        return { type: 'Success' };
      } catch (error) {
        if (hasRequireTrustedDeviceError(errorsOf(error))) {
          logger.info('Trusted device required.');
          return { type: 'TrustedDeviceRequired' };
        }
        logger.error('createOAuthConnection failed.', { error });
        throw error;
      }
    },
    // Runs after failures too. The void keeps the mutation from waiting for the invalidation.
    onSettled: () => void invalidateOperations(queryClient, [listOAuthConnectionsCacheKeys()]),
  });
}
