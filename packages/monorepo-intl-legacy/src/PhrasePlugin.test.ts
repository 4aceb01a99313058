/** @jest-environment node */
import { createInstance } from 'i18next';
import { PhrasePlugin } from './PhrasePlugin';

const answer = (body: unknown, ok = true) =>
  ({ ok, status: ok ? 200 : 500, json: async () => body }) as Response;

test('corrected texts cover those in the app, and a bad answer changes nothing', async () => {
  const fetchTexts = jest.spyOn(globalThis, 'fetch');
  const plugin = new PhrasePlugin({ distributionId: 'app', secrets: { live: 'secret' } });
  const engine = createInstance().use(plugin);
  await engine.init({
    lng: 'en',
    keySeparator: false,
    showSupportNotice: false,
    resources: { en: { translation: { 'A.B': 'Built in', 'A.C': 'Also' } } },
  });
  const switchTo = async (environment: string, response: Response) => {
    fetchTexts.mockResolvedValue(response);
    plugin.updatePhraseEnv(environment);
    await new Promise(setImmediate);
    return [engine.t('A.B'), engine.t('A.C')];
  };

  expect(await switchTo('', answer({ 'A.B': 'x' }))).toEqual(['Built in', 'Also']);
  expect(fetchTexts).not.toHaveBeenCalled();
  expect(await switchTo('live', answer({ 'A.B': { nested: 1 } }))).toEqual(['Built in', 'Also']);
  expect(await switchTo('live', answer({ 'A.B': 'x' }, false))).toEqual(['Built in', 'Also']);
  expect(await switchTo('live', answer({ 'A.B': 'Corrected' }))).toEqual(['Corrected', 'Also']);
  expect(fetchTexts.mock.calls[0]).toEqual([
    'https://ota.eu.phrase.com/app/secret/en/react_simple_json',
  ]);
});
