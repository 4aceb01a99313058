import { act, render } from '@testing-library/react';
import * as React from 'react';
import type { ExperimentationSettings } from './experimentation';

// Only the host is needed of it, and the platform's modules can't be loaded twice.
jest.mock('@frontend/linking', () => ({ PUBLIC_WEB_HOST: 'https://vorlan.example' }));

const answer = (body: object, init?: ResponseInit) => new Response(JSON.stringify(body), init);

/** Experimentation starts once per run of the app, so every test loads the modules anew. */
function startRun(stored: Record<string, string> = {}) {
  jest.resetModules();
  jest.doMock('react', () => React);
  const { initExperimentation }: typeof import('./experimentation') = require('./experimentation');
  const {
    ContentExperiment,
  }: typeof import('./ContentExperiment') = require('./ContentExperiment');
  const { ForcedVariationsContext }: typeof import('./useDecision') = require('./useDecision');
  const storage = new Map(Object.entries(stored));
  const settings: ExperimentationSettings = {
    environment: 'development',
    baseUrl: 'https://web.example/some/path',
    userInfo: {
      experimentationUserId: 'user 1',
      userAttributes: { authenticated: false, country: 'BE' },
    },
    persistentStorage: {
      getItem: (key) => storage.get(key) ?? null,
      setItem: (key, value) => storage.set(key, value),
    },
  };
  const onError = jest.fn();
  const variation = (variationKey: string) => ({
    _type: 'contentVariation',
    variationKey,
    children: [{ _key: variationKey, _type: 'contentText' }],
  });
  const show = (forced: Record<string, string> = {}) =>
    render(
      <ForcedVariationsContext value={forced}>
        <ContentExperiment
          flagKey="promo"
          variations={[variation('off'), variation('on')]}
          renderContent={(children) => children.map(({ _key }) => _key).join('+')}
          onError={onError}
        />
      </ForcedVariationsContext>,
    ).container;
  return { initExperimentation, settings, storage, onError, show };
}

const fetchMock = jest.spyOn(globalThis, 'fetch');
beforeEach(() => fetchMock.mockReset());

test('content shows its "off" variation while experimentation was never started', () => {
  const { show, onError } = startRun();
  expect(show().textContent).toBe('off');
  expect(onError.mock.calls).toEqual([['Experimentation not initialized']]);
  expect(show({ promo: 'all' }).textContent).toBe('off+on');
  expect(show({ promo: 'gone' }).textContent).toBe('');
});

test('while it starts only forced variations show; once ready, the decided one does', async () => {
  const { initExperimentation, settings, show, storage } = startRun({
    'content-sdk-optimizely-sdk-key': 'development',
    'content-sdk-optimizely-revision': '7',
    'content-sdk-experimentation-decisions-string': '{}',
  });
  let respond = (_response: Response) => {};
  fetchMock.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        respond = resolve;
      }),
  );
  const started = initExperimentation(settings);
  expect(fetchMock).toHaveBeenCalledWith(
    'https://web.example/api/cms/experimentation-decisions?optimizely_sdk_key=development&experimentation_user_id=user+1&optimizely_revision=7&decisions_string=%7B%7D&authenticated=false&country=BE',
    expect.anything(),
  );
  const waiting = show();
  expect(waiting.textContent).toBe('');
  expect(show({ promo: 'off' }).textContent).toBe('off');

  fetchMock.mockResolvedValue(answer({}));
  await act(async () => {
    respond(answer({ decisionsString: '{"promo":"on"}' }));
    await started;
  });
  expect(waiting.textContent).toBe('on');
  expect(storage.get('content-sdk-optimizely-revision')).toBe('7');

  // Every element that shows the experiment reports it, a forced one too.
  const impressions = fetchMock.mock.calls.slice(1).map(([, init]) => JSON.parse(`${init?.body}`));
  const impression = {
    optimizely_sdk_key: 'development',
    experimentation_user_id: 'user 1',
    flag_key: 'promo',
    authenticated: false,
    country: 'BE',
  };
  expect(impressions).toEqual([impression, { ...impression, forced_variation_key: 'off' }]);

  await expect(initExperimentation(settings)).rejects.toThrow(
    'Experimentation has already been initialized',
  );
  expect(waiting.textContent).toBe('on');
});

test('a stored revision of another project is not sent', async () => {
  const { initExperimentation, settings } = startRun({
    'content-sdk-optimizely-sdk-key': 'another',
    'content-sdk-optimizely-revision': '7',
  });
  fetchMock.mockResolvedValue(answer({}));
  await initExperimentation(settings);
  expect(fetchMock.mock.calls[0]?.[0]).not.toContain('optimizely_revision');
});

test.each([
  ['an answer without success', {}, ': HTTP 503: Unavailable'],
  ['an unknown environment', { environment: 'constructor' }, ': No SDK key for "constructor"'],
  [
    'storage that cannot be read',
    {
      persistentStorage: {
        getItem: () => {
          throw new Error('');
        },
        setItem: () => {},
      },
    },
    '',
  ],
])('%s leaves the "off" variation and the reason', async (_case, changes, reason) => {
  const { initExperimentation, settings, show, onError } = startRun();
  fetchMock.mockResolvedValue(answer({}, { status: 503, statusText: 'Unavailable' }));
  await initExperimentation({ ...settings, ...changes });
  expect(show().textContent).toBe('off');
  expect(onError.mock.calls).toEqual([[`Failed to initialize experimentation${reason}`]]);
});
