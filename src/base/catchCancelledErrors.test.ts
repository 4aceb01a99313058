/*
 * Pins down which rejections count as a cancelled fetch: the query library's own error, or an
 * object whose `silent` is true. The other values must be rejected again unchanged, hence `toBe`.
 */
import { CancelledError } from '@tanstack/react-query';
import { catchCancelledErrors } from './catchCancelledErrors';

test.each([new CancelledError(), { silent: true }])('%p is no failure', async (error) => {
  await expect(Promise.reject(error).catch(catchCancelledErrors)).resolves.toBeUndefined();
});

test.each([undefined, null, 'text', new Error('Down')])('%p passes through', async (error) => {
  await expect(Promise.reject(error).catch(catchCancelledErrors)).rejects.toBe(error);
});
