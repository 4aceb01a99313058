import { expect, test } from './test';

// If the browser sent it again by itself, no test of a lost answer would prove anything.
for (const kind of ['drop', 'loseAnswer']) {
  test(`a request that meets the fault "${kind}" fails, and is sent once`, async ({
    page,
    backend,
  }) => {
    const route = 'GET /meta/geo';
    const ask = () =>
      page.evaluate(() => fetch('/api/internal/meta/geo').then(({ status }) => status, String));
    await page.goto('/sandbox/outbox');
    expect(await ask()).toBe(200);
    await backend.fault({ route, [kind]: true, times: 1 });
    expect(await ask()).toBe('TypeError: Failed to fetch');
    expect(await backend.calls(route)).toBe(2);
  });
}
