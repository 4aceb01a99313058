/*
 * Reads the source text of the app and checks that each article id found there has a document in
 * the sandbox's help centre. Ids come from two sides: patterns run over the text, and the funding
 * tables are read as values, since their ids may be worked out at run time.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  EXIT_POINT_CONFIG,
  getStablecoinSupportArticleId,
} from '../packages/funding-sdk/src/core/constants/exitPoints';
import { METHOD_TABLE } from '../packages/funding-sdk/src/core/constants/methodTable';
import { supportDocuments } from '../sandbox/content/seeds/supportArticles';

/**
 * Paths start from this folder, not from where the tests are run. Test files are left out, so ids
 * made up for tests do not count.
 */
const sources = ['../src', '../packages', '../sandbox'].flatMap((folder) =>
  readdirSync(join(__dirname, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|node_modules/.test(file))
    .map((file) => readFileSync(join(__dirname, folder, file), 'utf8')),
);

/** Addresses of the support site, and ids in whatever is called an article. */
const NAMED = [
  /(?:SUPPORT_HOST\}|support\.vorlan\.example)(?:\/[\w-]+)*\/articles\/([\w-]{2,})/g,
  /\barticle\w*(?: =|:|\()[^'"`;{},]*'(\w+-[\w-]+|\d+)'/gi,
  /_ARTICLE\w*(?: =|:)[^'"`;{},]*'(\w+-[\w-]+|\d+)'/g,
  /openArticle\('([\w-]+)'/g,
];

test('the help centre has every article that the app leads to', () => {
  // `matchAll` needs the `g` flag on each pattern and throws without it. It works on a copy of the
  // pattern, so no position carries over from one file to the next.
  const named = sources.flatMap((text) =>
    NAMED.flatMap((pattern) => [...text.matchAll(pattern)].map(([, id = '']) => id)),
  );
  const ofFunding = [
    ...Object.values(EXIT_POINT_CONFIG.articles),
    ...Object.values(METHOD_TABLE).map(({ article }) => article),
    ...['BRL', 'MXN'].flatMap((currency) => getStablecoinSupportArticleId(currency) ?? []),
  ];
  // Proves that the patterns still find something; if they matched nothing, the check below could
  // pass without testing them.
  expect(named).toContain('borrow-fixed-term-loans');
  const known = new Set(supportDocuments.map(({ key }) => key));
  // Comparing with an empty list makes a failure print the missing ids themselves, each once
  // however often it is named.
  expect([...new Set([...named, ...ofFunding])].filter((id) => !known.has(id))).toEqual([]);
});
