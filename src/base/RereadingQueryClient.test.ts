/*
 * Holds back the answers of a query to show that two changes during its first load lead to one
 * further request and to the new value.
 */
import { QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { RereadingQueryClient } from './RereadingQueryClient';

const queryKey = ['list'];

/** The backend acts at once; each answer is on its way until it is let go. */
function watchList() {
  const client = new RereadingQueryClient();
  const held: (() => void)[] = [];
  let saved = 'old';
  const queryFn = jest.fn(() => {
    // The answer is fixed when the request starts, so the first one brings 'old' however late it
    // is let go.
    const answer = saved;
    return new Promise<string>((resolve) => held.push(() => resolve(answer)));
  });
  new QueryObserver(client, { queryKey, queryFn }).subscribe(() => undefined);
  return {
    queryFn,
    getState: () => client.getQueryState(queryKey),
    // The splice empties the list, so a second letGo resolves only requests made since the first.
    letGo: () => held.splice(0).forEach((arrive) => void arrive()),
    change() {
      saved = 'new';
      return client.invalidateQueries({ queryKey });
    },
  };
}

test('a first load that a change has overtaken is made once more', async () => {
  const { queryFn, letGo, change, getState } = watchList();
  const changes = Promise.all([change(), change()]);
  letGo();
  await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(2));
  letGo();
  await changes;
  expect(getState()?.data).toBe('new');
  expect(queryFn).toHaveBeenCalledTimes(2);
});
