// To find a button by its role, the page asks for the styles of each element and of all above it.
// jsdom then holds the element to every rule of the app, of which there are some thousand, each for
// one class. Like a browser, this looks only at those that can be meant: the rules for the element's
// classes, for its tag, and the few for any element.
const { createRequire } = require('node:module');

const requireAsJest = createRequire(require.resolve('jest-environment-jsdom'));
const requireHelper = (name) => requireAsJest(`jsdom/lib/jsdom/living/helpers/${name}`);
const styleRules = requireHelper('style-rules');
const { matchesDontThrow: matches } = requireHelper('selectors');
const { parse } = requireAsJest('cssom');
const defaultStyles = parse(requireAsJest('jsdom/lib/jsdom/browser/default-stylesheet'));

const ONE_CLASS_OR_TAG = /^(\.?[\w-]+)((?:\[[^\s\]]+\]|:[\w-]+)*)$/;

/** The classes (with their dot) and tags that a selector is for, and whether it asks for no more. */
const readOnce = new Map();
function read(selector) {
  if (!readOnce.has(selector)) {
    const parts = selector.split(',').map((part) => ONE_CLASS_OR_TAG.exec(part.trim()));
    readOnce.set(selector, {
      keys: parts.every(Boolean) ? [...new Set(parts.map(([, key]) => key))] : ['*'],
      isSimple: parts.every((part) => part?.[2] === ''),
    });
  }
  return readOnce.get(selector);
}

const isForScreens = ({ media }) => !media || Array.from(media).includes('screen');
const indexes = new WeakMap();

/** The sheet's rules by class and tag. The app adds rules, and takes none away. */
function indexOf(sheet) {
  const { length } = sheet.cssRules;
  if (indexes.get(sheet)?.length === length) return indexes.get(sheet).byKey;
  const byKey = new Map();
  const rules = sheet.cssRules.filter(isForScreens).flatMap((r) => (r.media ? r.cssRules : [r]));
  rules.forEach((rule, place) => {
    if (!rule.selectorText) return;
    const { keys, isSimple } = read(rule.selectorText);
    for (const key of keys) {
      if (!byKey.has(key)) byKey.set(key, []);
      byKey.get(key).push({ rule, place, isSimple });
    }
  });
  indexes.set(sheet, { length, byKey });
  return byKey;
}

function findRules(element) {
  const classes = element.getAttributeNS(null, 'class')?.match(/\S+/g) ?? [];
  const keys = ['*', element.localName, ...classes.map((name) => `.${name}`)];
  return [defaultStyles, ...element._ownerDocument.styleSheets._list].flatMap((sheet) => {
    const byKey = indexOf(sheet);
    return keys
      .flatMap((key) => byKey.get(key) ?? [])
      .sort((a, b) => a.place - b.place)
      .filter(({ rule, isSimple }) => isSimple || matches(element, rule.selectorText))
      .map(({ rule }) => rule);
  });
}

// One search asks for the same elements again and again, as what an element inherits is worked out
// from all above it.
let stateOfPage = [];
let found = new Map();
styleRules.forEachMatchingSheetRuleOfElement = (element, handleRule) => {
  const page = element._ownerDocument;
  const sheets = page.styleSheets._list.map((sheet) => sheet.cssRules.length);
  const state = [page, page._version, page._lastFocusedElement, ...sheets];
  if (state.length !== stateOfPage.length || state.some((part, i) => part !== stateOfPage[i])) {
    stateOfPage = state;
    found = new Map();
  }
  if (!found.has(element)) found.set(element, findRules(element));
  found.get(element).forEach(handleRule);
};
