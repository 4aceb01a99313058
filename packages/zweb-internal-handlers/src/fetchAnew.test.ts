/*
 * Checks that a load already under way when `fetchAnew` is called can't pass its older answer on
 * to anybody.
 */
import { QueryClient } from '@tanstack/react-query';
import { fetchAnew } from './fetchAnew';

test('a load that began before is not taken for the newest, and everybody gets the later answer', async () => {
  const client = new QueryClient();
  const answers: ((text: string) => void)[] = [];
  const options = {
    queryKey: ['settings'],
    queryFn: () => new Promise<string>((resolve) => answers.push(resolve)),
  };
  const screen = client.fetchQuery(options);
  const store = fetchAnew(client, options);
  // The newer request is answered first, so the outdated answer arrives last.
  answers[1]?.('after the change');
  answers[0]?.('before the change');
  expect(await Promise.all([screen, store])).toEqual(['after the change', 'after the change']);

  // Still fresh, so this comes from the cache without a third request.
  await client.fetchQuery({ ...options, staleTime: 5000 });
  expect(answers).toHaveLength(2);
});
