/** Roles that are told with all that they hold, in one line. */
const TOLD_IN_ONE_LINE =
  /^(alert|button|checkbox|heading|link|menuitem|option|radio|status|switch|tab)$/;
const ROLES: Record<string, string> = {
  A: 'link',
  BUTTON: 'button',
  INPUT: 'field',
  SELECT: 'field',
  TEXTAREA: 'field',
};
const STATES = ['checked', 'disabled', 'selected'];

const LONGEST_TEXT = 120;
/** Of a long page, its beginning and its end, where sheets and dialogs stand. */
const LINES_OF_EACH_END = 40;

let readRoute = (): string | undefined => undefined;

/** For whoever renders the app's own navigation. */
export function nameRouteBy(read: typeof readRoute): void {
  readRoute = read;
}

const clean = (text: string | null | undefined) => text?.replace(/\s+/g, ' ').trim() ?? '';
const shorten = (text: string) =>
  text.length > LONGEST_TEXT ? `${text.slice(0, LONGEST_TEXT)}…` : text;

const roleOf = (element: Element) =>
  element.getAttribute('role') ??
  (/^H[1-6]$/.test(element.tagName) ? 'heading' : ROLES[element.tagName]);

function isShown(element: Element): boolean {
  if (/^(SCRIPT|STYLE)$/.test(element.tagName)) return false;
  const { display, visibility } = getComputedStyle(element);
  return display !== 'none' && visibility !== 'hidden';
}

function describeField(field: HTMLInputElement): string {
  const label = field.getAttribute('aria-label') ?? field.labels?.[0]?.textContent;
  return `${clean(label) || field.placeholder}: "${field.value}"`;
}

const hasOwnText = (element: Element) =>
  [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE && clean(node.nodeValue));

/** A sentence in one piece, also where a part of it is a link. */
const readSentence = (element: Element): string =>
  [...element.childNodes]
    .map((node) => (node instanceof Element ? listTexts(node).join(' ') : node.nodeValue))
    .join('');

function listTexts(element: Element): string[] {
  if (!isShown(element)) return [];
  const role = roleOf(element);
  const states = STATES.filter(
    (state) =>
      element.getAttribute(`aria-${state}`) === 'true' || Reflect.get(element, state) === true,
  );
  const mark = `[${[role ?? 'label', ...states].join(', ')}]`;
  if (role === 'field') return [`${mark} ${describeField(element as HTMLInputElement)}`];

  const label = clean(element.getAttribute('aria-label'));
  const texts = hasOwnText(element)
    ? [clean(readSentence(element))]
    : [...element.children].flatMap(listTexts);
  if (role && TOLD_IN_ONE_LINE.test(role)) {
    return [`${mark} ${[...new Set([label, ...texts])].filter(Boolean).join(' · ')}`];
  }
  return label ? [`${mark} ${label}`, ...texts] : texts;
}

/** What a customer reads on the page, from top to bottom, and the route's name if there is one. */
export function describePage(page: Element): string {
  const lines = listTexts(page).map(shorten);
  const left = lines.length - 2 * LINES_OF_EACH_END;
  if (left > 0) lines.splice(LINES_OF_EACH_END, left, `… ${left} more …`);
  const route = readRoute();
  const title = route ? `The page of the route "${route}"` : 'The page';
  return lines.length > 0 ? `${title} shows:\n  ${lines.join('\n  ')}` : `${title} shows no text.`;
}
