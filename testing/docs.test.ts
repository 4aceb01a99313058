/** @jest-environment node */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';

// A page that names what is gone sends a newcomer searching.

const root = join(__dirname, '..');
const read = (file: string) => readFileSync(join(root, file), 'utf8');
/**
 * Only pages directly in `docs/` are read. Fenced code is cut out, so names and links in examples
 * are not checked.
 */
const pages = ['README.md', ...readdirSync(join(root, 'docs')).map((file) => `docs/${file}`)]
  .filter((file) => file.endsWith('.md'))
  .map((file) => ({ file, text: read(file).replace(/^```.*?^```/gms, '') }));

/** What each page says in this way, and is not there. */
const findGone = (pattern: RegExp, isThere: (named: string) => boolean) =>
  pages.flatMap(({ file, text }) =>
    [...text.matchAll(pattern)]
      .filter(([, named = '']) => !isThere(named))
      .map(([, named]) => `${file}: ${named}`),
  );

test('the docs name only what there is', () => {
  const files = ['src', 'packages', 'sandbox', 'e2e', 'testing', 'bench', 'bundling'].flatMap(
    (folder) =>
      readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
        .filter((file) => !file.includes('node_modules'))
        .map((file) => `${folder}/${file.replaceAll(sep, '/')}`),
  );
  const sources = ['app.json', ...files.filter((file) => /\.[jt]sx?$/.test(file))];
  // Every word of the sources counts as a name, whether declared, used or only mentioned in a
  // comment.
  const names = new Set(sources.flatMap((file) => read(file).match(/[\w$]+/g) ?? []));
  expect(names).toContain('useVisibleEffect');

  // Takes names in backticks with a capital further in, such as `useVisibleEffect` or
  // `ClosingList`. A single word like `Suite` is passed over, as it could be plain prose.
  const asName = /`([a-z]+[A-Z][\w$]*|[A-Z][a-z]+[A-Z][\w$]*)(?:\(\))?`/g;
  expect(findGone(asName, (name) => names.has(name))).toEqual([]);
  const asPath = /`((?:src|packages|sandbox|testing|bench|bundling)\/[\w./-]+?)\/?`/g;
  // Part of a path is enough, so a folder or a file named without its extension is found as well.
  expect(findGone(asPath, (path) => files.some((file) => file.includes(path)))).toEqual([]);
});

test('each link of the docs leads to a page, and to a heading of it', () => {
  // Punctuation goes before spaces become hyphens: “What's new?” turns into `whats-new`.
  const toAnchor = (heading: string) =>
    heading
      .toLowerCase()
      .replace(/[^\w\- ]/g, '')
      .replaceAll(' ', '-');
  const broken = pages.flatMap(({ file, text }) =>
    [...text.matchAll(/\]\((?!\w+:)([^)#]*)#?([^)]*)\)/g)]
      .filter(([, path = '', anchor]) => {
        // The `..` takes off the page's own name, so `b.md` linked from `docs/a.md` is
        // `docs/b.md`. A link with only an anchor stays on its page.
        const page = path ? join(file, '..', path) : file;
        if (!existsSync(join(root, page))) return true;
        const headings = [...read(page).matchAll(/^#+ (.*)$/gm)].map(([, each = '']) => each);
        return anchor && !headings.map(toAnchor).includes(anchor);
      })
      .map(([link]) => `${file}: ${link}`),
  );
  expect(broken).toEqual([]);
});
