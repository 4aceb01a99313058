/*
 * Exercises the content components together, from placeholders through rendering to tracking, with
 * the real `MobileRenderer` and a DOM in place of a device. `show` renders a document with
 * defaults that a test may override, and the spies on the shared tracking plan record what was
 * reported. Time is faked, because the visibility check runs on an interval. The cases cover
 * resolved callbacks, conditional content, screen widths, links, images and documents that break
 * while they are drawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Dimensions, Linking, Text } from 'react-native';
import type { ContentComponent } from '../client/content';
import { CmsComponent, trackingPlan } from './CmsComponent';
import { MobileRenderer } from './MobileRenderer';
import { getPortableTextLinkOnPress } from './PortableText';
import { ResponsiveContentRenderer } from './ResponsiveContentRenderer';
import { resolveComponentPlaceholders } from './resolveComponent';

const mockDevice = { isScreenNarrow: true };
// Jest lifts this call above the constant before it, so the factory must not read `mockDevice` at
// once. The getter puts that off until a component asks, which also lets each test choose its own
// width.
jest.mock('@frontend/design-system-core', () =>
  Object.defineProperty(
    { ...jest.requireActual('@frontend/design-system-core') },
    'isScreenNarrow',
    {
      get: () => mockDevice.isScreenNarrow,
    },
  ),
);

/**
 * `fields` is spread last, so a test can replace the text and even the `_type`.
 */
const text = (_key: string, fields = {}) => ({ _key, _type: 'contentText', text: _key, ...fields });
const conditional = (condition: string) => ({
  _key: 'conditional',
  _type: 'contentConditionalContent',
  children: [text('Only in Belgium', { condition })],
});

/**
 * The component looks these methods up on the same object when it reports, so spying on them here
 * is enough to see its calls.
 */
const rendered = jest.spyOn(trackingPlan, 'cmsContentRendered');
const viewed = jest.spyOn(trackingPlan, 'cmsContentViewed');

const show = (
  structure: ContentComponent[] | undefined,
  props: Partial<ComponentProps<typeof CmsComponent>> = {},
) =>
  render(
    <CmsComponent
      document={{ key: 'faq', name: 'Questions', tags: [{ name: 'help' }], structure }}
      data={{ countryCode: 'BE' }}
      renderer={new MobileRenderer()}
      locale="en-US"
      {...props}
    />,
  );

beforeEach(() => {
  // Forgets the recorded calls but leaves the spies in place, as they are set up once for all the
  // tests.
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('callbacks get their arguments as the content stood when it was resolved', () => {
  const data = { countryCode: 'BE' };
  const open = jest.fn(() => 'opened');
  const resolved: Record<string, unknown> = resolveComponentPlaceholders(
    {
      _key: 'k1',
      function_onPress: 'open',
      arguments_function_onPress: [
        { key: 'country', value: 'In {{ countryCode }}' },
        { key: 'id', value: 7 },
      ],
      function_onClose: 'constructor',
      slot_footer: 'footer',
      slot_header: 'toString',
      list: ['{{ countryCode }}'],
      nested: [
        { _type: 'contentGroup', children: [{ _type: 'contentText', text: '{{ countryCode }}' }] },
      ],
    },
    { callbacks: { open }, slots: { footer: 'Footer' } },
    data,
  );
  // Changed after resolving on purpose: the argument must still read "In BE" when the callback
  // runs.
  data.countryCode = 'NL';
  const { onPress, onClose, ...fields } = resolved as Record<
    'onPress' | 'onClose',
    (...args: unknown[]) => unknown
  >;
  expect(onPress('a', 'b')).toBe('opened');
  // The callback gets the caller's arguments as one list, then an object with the component's
  // `_key` and the named arguments. The number 7 comes through as a number.
  expect(open).toHaveBeenCalledWith(['a', 'b'], { _key: 'k1', country: 'In BE', id: 7 });
  // "constructor" and "toString" exist on every plain object. Neither may count as a given
  // callback or slot, so the handler does nothing and the header is undefined.
  expect(onClose()).toBeUndefined();
  // Templates are filled in inside nested components, which have a `_type`, but the bare strings
  // of `list` stay as they were.
  expect(fields).toEqual({
    _key: 'k1',
    footer: 'Footer',
    header: undefined,
    list: ['{{ countryCode }}'],
    nested: [{ _type: 'contentGroup', children: [{ _type: 'contentText', text: 'BE' }] }],
  });
});

test('a document shows its content and reports when it is rendered and seen', () => {
  const onHelp = jest.fn();
  show(
    [
      text('Welcome'),
      conditional('{{ countryCode == "BE" }}'),
      { _key: 'slot', _type: 'contentSlot', slot_content: 'chart' },
      { _key: 'help', _type: 'contentButton', label: 'Get help', function_onPress: 'help' },
      { _key: 'new', _type: 'contentHologram' },
    ],
    { callbacks: { help: onHelp }, slots: { chart: <Text>Chart</Text> } },
  );
  // The unknown `contentHologram` adds no text and does not disturb its neighbours.
  expect(document.body.textContent).toBe('WelcomeOnly in BelgiumChartGet help');
  fireEvent.click(screen.getByText('Get help'));
  expect(onHelp).toHaveBeenCalledWith([], { _key: 'help' });

  const shown = { key: 'faq', name: 'Questions', tags: ['help'], locale: 'en-US' };
  // Comparing the whole list of calls also proves that there was exactly one. `condition` is
  // undefined in the report, which `toEqual` treats like a missing field.
  expect(rendered.mock.calls).toEqual([[shown]]);
  // Without a width the content is not drawn, as on the screen of another tab.
  act(() => jest.advanceTimersByTime(2000));
  expect(viewed).not.toHaveBeenCalled();
  // Gives the mark a place that counts as visible in the window of 390 by 844 set below: width 300
  // is above 0, top 0 lies under 844, and the span from 0 to 300 overlaps the window.
  jest
    .spyOn(Element.prototype, 'getBoundingClientRect')
    .mockReturnValue({ left: 0, top: 0, width: 300 } as DOMRect);
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
  // Long enough for four checks at 500 ms each. The first one reports and stops the interval, so a
  // single call is expected.
  act(() => jest.advanceTimersByTime(2000));
  expect(viewed.mock.calls).toEqual([[shown]]);
});

test('a document that has nothing to show leaves no trace', () => {
  const renderWrapper = jest.fn((content) => <b>{content}</b>);
  show(undefined, { renderWrapper });
  // The condition comes out false, so the block renders without children. That must count as
  // empty, just like the missing structure above.
  show([conditional('{{ countryCode == "NL" }}')], { renderWrapper });
  act(() => jest.advanceTimersByTime(2000));
  expect(document.body.textContent).toBe('');
  expect(renderWrapper).not.toHaveBeenCalled();
  expect(rendered).not.toHaveBeenCalled();
  expect(viewed).not.toHaveBeenCalled();

  // One shown component is enough to bring back the wrapper, even next to a block that kept
  // nothing.
  show([conditional('{{ countryCode == "NL" }}'), text('Welcome')], { renderWrapper });
  expect(screen.getByText('Welcome').closest('b')).toBeTruthy();
});

// A narrow screen takes the first list with entries in the order sm, md, lg, xl, so the empty sm
// gives way to md. A wide one looks at lg and xl alone, which is why the third case shows nothing.
test.each([
  [true, { children_xl: ['xl'] }, 'xl'],
  [true, { children_sm: [], children_md: ['md'], children_lg: ['lg'] }, 'md'],
  [false, { children_sm: ['sm'], children_md: ['md'] }, ''],
  [false, { children_sm: ['sm'], children_xl: ['xl'] }, 'xl'],
])('on a narrow screen (%s), of %j shows "%s"', (isScreenNarrow, children, expected) => {
  // Must be set before rendering, since the component reads it while it draws.
  mockDevice.isScreenNarrow = isScreenNarrow;
  expect(render(<ResponsiveContentRenderer {...children} />).container.textContent).toBe(expected);
});

test('a link in rich text opens only what the link rules allow', async () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const link = (href: string) => ({ _key: 'l', _type: 'link', href });
  // Both blocks use the key "l" for their link. Each span is matched within its own block, so the
  // two addresses do not mix.
  const block = (href: string) => ({
    _type: 'block',
    listItem: 'number',
    markDefs: [link(href)],
    children: [{ text: 'See ' }, { text: href, marks: ['l'] }],
  });
  const allowed = 'https://support.vorlan.example/fees';
  show([text('rich', { text: [block(allowed), block('https://evil.example/')] })]);
  expect(document.body.textContent).toBe(`1. See ${allowed}2. See https://evil.example/`);
  fireEvent.click(screen.getByRole('link', { name: allowed }));
  // The refused address still appears in the text, but as plain text without the role of a link.
  expect(screen.getAllByRole('link')).toHaveLength(1);
  // The handler is called directly here, because such addresses are not drawn as links that could
  // be clicked. Both calls must end without opening anything.
  await getPortableTextLinkOnPress(undefined)();
  await getPortableTextLinkOnPress('javascript:alert(1)')();
  expect(openUrl.mock.calls).toEqual([[allowed]]);
});

// Each case breaks at its own point, in a template, in the spans or among the children, and all
// must end the same way.
test.each<[string, object]>([
  ['a template that is not closed', { text: '{% if countryCode %}' }],
  ['a template that calls', { text: '{{ countryCode.constructor("alert(1)")() }}' }],
  ['a template without a bottom', { text: `{{ ${'('.repeat(100_000)} }}` }],
  ['rich text without spans', { text: [{ _type: 'block', children: 7 }] }],
  ['a hole among the children', { _type: 'contentGroup', children: [null] }],
])('a document with %s is left out until a sound one arrives', (_case, fields) => {
  // React writes errors caught by a boundary to the console, which would clutter the output of a
  // passing test.
  const silence = jest.spyOn(console, 'error').mockImplementation();
  const screenWith = (structure: ContentComponent[]) => (
    <>
      <Text>Balance</Text>
      <CmsComponent
        document={{ key: 'offer', name: 'Offer', structure }}
        data={{ countryCode: 'BE' }}
        renderer={new MobileRenderer()}
      />
    </>
  );
  // The sound "Offer" must vanish along with the broken piece, while "Balance", outside the
  // document, stays.
  const { container, rerender } = render(screenWith([text('Offer'), text('Warning', fields)]));
  expect(container.textContent).toBe('Balance');
  expect(rendered).not.toHaveBeenCalled();
  // Every call of `screenWith` makes a new document object. That changes the boundary's
  // `resetKey`, so it tries to draw again despite the same `key`.
  rerender(screenWith([text('Offer')]));
  expect(container.textContent).toBe('BalanceOffer');
  silence.mockRestore();
});

test('an image comes from the web or not at all', () => {
  // The address doubles as the label, so an image can be looked up by its scheme.
  const image = (url: string) => ({ _key: url, _type: 'contentImage', url, alt: url });
  show([image('file:///data/passport.jpg'), image('https://assets.vorlan.example/a.jpg')]);
  expect(screen.queryByLabelText(/^file/)).toBeNull();
  expect(screen.getByLabelText(/^https/)).toBeTruthy();
});
