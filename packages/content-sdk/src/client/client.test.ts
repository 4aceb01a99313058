import { addLogSink, type LogEntry } from '@frontend/logger';
import { buildUrl as buildContentUrl, fetchCmsContent } from './content';
import { buildUrl as buildDatasetUrl, fetchCmsDataset } from './dataset';
import { buildGraphUrl, fetchCmsGraph } from './graph';
import { deepUnwrapCms, makeFilteringRule } from './records';

const common = { baseUrl: 'https://web.example', countryCode: 'BE', requestId: 'csdk_test' };

test.each([
  [
    buildContentUrl({ ...common, key: 'faq', tags: ['a', 'b & c'], drafts: false }),
    'data?include=content&country_code=BE&request_id=csdk_test&tags=a&tags=b%20%26%20c&key=faq',
  ],
  [
    buildContentUrl({ ...common, locale: 'de-DE', data: {}, drafts: true }),
    'data?include=content&country_code=BE&request_id=csdk_test&locale=de-DE&data=%7B%7D&drafts=true',
  ],
  [
    buildDatasetUrl({ ...common, datasetName: 'tiles' }),
    'data?include=dataset&response_type=whole%20dataset&country_code=BE&request_id=csdk_test&dataset_name=tiles&locale=en-US',
  ],
  [
    buildDatasetUrl({
      ...common,
      datasetName: 'tiles',
      locale: '',
      responseType: 'single record',
      filteringRule: '{{slug.value=="a b"}}',
    }),
    'data?include=dataset&response_type=single%20record&country_code=BE&request_id=csdk_test&dataset_name=tiles&filtering_rule=%7B%7Bslug.value%3D%3D%22a%20b%22%7D%7D',
  ],
  [
    buildGraphUrl({
      baseUrl: common.baseUrl,
      node: 'n',
      graph: 'g',
      relationship: ['up', 'down'],
    }),
    'graph?node=n&graph=g&relationship=up&relationship=down',
  ],
])('addresses keep the order of their pairs: %s', (url, expected) => {
  expect(url).toBe(`https://web.example/api/cms/${expected}`);
});

describe('answers', () => {
  const dataset = { ...common, datasetName: 'tiles' };
  let entries: LogEntry[];
  let removeSink: () => void;
  const answerWith = (body: string, init?: ResponseInit) =>
    jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, init));

  beforeEach(() => {
    entries = [];
    removeSink = addLogSink((entry) => entries.push(entry));
  });
  afterEach(() => {
    removeSink();
    jest.restoreAllMocks();
  });

  test('content and graphs are taken from any answer, and fail unchanged without a log', async () => {
    answerWith('{"other":1}', { status: 500 });
    await expect(fetchCmsContent(common)).resolves.toBeUndefined();
    answerWith('{"nodes":[]}', { status: 404 });
    await expect(fetchCmsGraph({ node: 'n', graph: 'g' })).resolves.toEqual({ nodes: [] });
    answerWith('{"content":[null,{"name":1},{"name":"notice"}]}');
    await expect(fetchCmsContent(common)).resolves.toEqual([{ name: 'notice' }]);
    answerWith('<html>');
    await expect(fetchCmsContent(common)).rejects.toThrow('JSON');
    expect(entries).toEqual([]);
  });

  test('an answer that never comes is a failure after half a minute', async () => {
    jest.useFakeTimers();
    jest.spyOn(globalThis, 'fetch').mockImplementation(
      (_url, init) =>
        new Promise((_resolve, reject) => {
          init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
        }),
    );
    const failure = expect(fetchCmsContent(common)).rejects.toThrow('Aborted');
    await jest.advanceTimersByTimeAsync(30_000);
    await failure;
    jest.useRealTimers();
  });

  test('a dataset answer without success is logged and still read', async () => {
    answerWith('{"dataset":[1]}', { status: 404, statusText: 'Not Found' });
    await expect(fetchCmsDataset(dataset)).resolves.toEqual([1]);
    expect(entries.map(({ message }) => message)).toEqual([
      `CMS Dataset Error: get ${buildDatasetUrl(dataset)} | status: 404 Not Found`,
    ]);
  });

  test('a dataset answer that is no JSON is logged twice and rejects', async () => {
    answerWith('<html>', { status: 500 });
    await expect(fetchCmsDataset(dataset)).rejects.toThrow('JSON');
    expect(entries).toHaveLength(2);
    expect(entries[1]).toMatchObject({ logger: 'content-sdk', extra: { options: dataset } });
  });
});

test('wrapped fields are replaced at any depth, but a field named "value" stays a field', () => {
  expect(
    deepUnwrapCms([
      null,
      {
        key: { value: 'code' },
        value: { value: { tiers: [{ value: 1 }, { value: null }], assets: null } },
        draft: null,
        end: { value: null },
      },
    ]),
  ).toEqual([{ key: 'code', value: { tiers: [1, null] } }]);
});

test('a filtering rule quotes its values, so that they cannot end the rule', () => {
  expect(makeFilteringRule({ slug: 'a"}}', app: 'consumer' })).toBe(
    '{{slug.value=="a\\"}}" and app.value=="consumer"}}',
  );
});
