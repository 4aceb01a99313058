import { answerDataset } from './answerDataset';
import { answerExperiments } from './answerExperiments';
import { documents } from './seeds/documents';

type Query = Record<string, unknown>;

export interface ContentRequest {
  path: string;
  /** As `decodeQuery` gives it. */
  query: Query;
}

function answerData(query: Query): object | undefined {
  if (query.include !== 'content') return answerDataset({ include: 'dataset', ...query });
  return {
    content: documents.filter(
      ({ key, tags }) =>
        (query.key === undefined || key === query.key) &&
        (query.tags === undefined || tags.some(({ name }) => name === query.tags)),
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

const ANSWERS: ReadonlyMap<string, (query: Query) => object | undefined> = new Map([
  ['/api/cms/data', answerData],
  ['/api/consumer/cms', answerData],
  ['/api/cms/graph', answerGraph],
  ['/api/cms/experimentation-decisions', answerExperiments],
]);

export const CONTENT_PATHS: readonly string[] = [...ANSWERS.keys()];

/** The content service's answer to a GET request, or nothing where it has none (a 404). */
export const answerContentRequest = ({ path, query }: ContentRequest): object | undefined =>
  ANSWERS.get(path)?.(query);
