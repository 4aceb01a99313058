/*
 * Routes a GET request of the content service to the function that answers its path.
 * `answerContentRequest` looks the path up and passes on the query twice, as a plain object and as
 * the raw parameters. An unknown path or dataset gives undefined.
 */
import { answerDataset } from './answerDataset';
import { answerExperiments } from './answerExperiments';
import { documents } from './seeds/documents';

type Query = Record<string, unknown>;

export const EXPERIMENTS_PATH = '/api/cms/experimentation-decisions';

/**
 * Without a key asked for, every document matches; otherwise case does not count.
 */
const isSameKey = (key: string, asked: unknown) =>
  asked === undefined || key.toLowerCase() === String(asked).toLowerCase();

/** Of several tags a document needs only one. */
function answerData(query: Query, parameters: URLSearchParams): object | undefined {
  // `dataset` is only the default: an `include` in the query, such as a taxonomy's name, overrides
  // it.
  if (query.include !== 'content') return answerDataset({ include: 'dataset', ...query });
  // The plain object keeps only the last of several `tags`, so they are read from the raw
  // parameters.
  const askedTags = parameters.getAll('tags');
  return {
    content: documents.filter(
      ({ key, tags }) =>
        isSameKey(key, query.key) &&
        (askedTags.length === 0 || tags.some(({ name }) => askedTags.includes(name))),
    ),
  };
}

/** Which documents lead on to which. */
const answerGraph = ({ node, graph, relationship = 'related' }: Query) => ({
  graph,
  node,
  edges: documents
    .filter(({ key }) => key !== node)
    .map(({ key, name }) => ({ relationship, node: key, title: name })),
});

const ANSWERS: ReadonlyMap<string, typeof answerData> = new Map([
  ['/api/cms/data', answerData],
  ['/api/consumer/cms', answerData],
  ['/api/cms/graph', answerGraph],
  [EXPERIMENTS_PATH, answerExperiments],
]);

export const CONTENT_PATHS: readonly string[] = [...ANSWERS.keys()];

/** The content service's answer to a GET request, or nothing where it has none (a 404). */
export const answerContentRequest = ({ pathname, searchParams }: URL): object | undefined =>
  ANSWERS.get(pathname)?.(Object.fromEntries(searchParams), searchParams);
