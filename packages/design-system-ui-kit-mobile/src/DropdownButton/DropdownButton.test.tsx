import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import { useState } from 'react';
import { OverlayHost } from '../Overlay';
import { DropdownButtonNew } from '.';
import { placeMenu } from './placeMenu';
import { useDropdownButtonStyle, useDropdownButtonStyles } from './useDropdownButtonStyle';

const items = [
  { id: 'BTC', label: 'Bitcoin' },
  { id: 'ETH', label: 'Ethereum' },
];
const button = () => screen.getByRole('button');

it('reports a single choice and closes', () => {
  const events: string[] = [];
  render(
    <>
      <DropdownButtonNew
        items={items}
        onChange={(id: string) => events.push(id)}
        onHide={() => events.push('hide')}
        onShow={() => events.push('show')}
        placeholder="Choose"
        value=""
      />
      <OverlayHost />
    </>,
  );
  expect(button().textContent).toBe('Choose');
  fireEvent.click(button());
  expect(button().getAttribute('aria-expanded')).toBe('true');
  fireEvent.click(screen.getByRole('menuitemradio', { name: 'Ethereum' }));
  expect(events).toEqual(['show', 'ETH', 'hide']);
  expect(screen.queryByRole('menu')).toBeNull();
});

function Assets() {
  const [ids, setIds] = useState(['DELISTED']);
  return <DropdownButtonNew items={items} multiselect onChange={setIds} value={ids} />;
}

it('stays open for several choices, and names the known ones in the order chosen', () => {
  render(
    <>
      <Assets />
      <OverlayHost />
    </>,
  );
  const toggle = (name: string) => fireEvent.click(screen.getByRole('menuitemcheckbox', { name }));
  fireEvent.click(button());
  toggle('Ethereum');
  toggle('Bitcoin');
  expect(button().textContent).toBe('Ethereum, Bitcoin');
  toggle('Ethereum');
  expect(screen.getByRole('menuitemcheckbox', { checked: true }).textContent).toBe('Bitcoin');
});

it('drops the padding of a large button without emphasis only in the newer look', () => {
  const look = { emphasis: 'none', size: 'xl', selected: true } as const;
  const { result } = renderHook(() => [
    useDropdownButtonStyle(look),
    useDropdownButtonStyles(look),
  ]);
  expect(result.current).toMatchObject([
    { paddingHorizontal: 0, iconSize: 20 },
    { paddingHorizontal: 16, iconSize: 20 },
  ]);
});

it.each([
  ['below, from the left edge', { x: 20, y: 100 }, 200, { x: 20, vertical: { top: 146 } }],
  ['flush with a control on the right', { x: 330, y: 100 }, 200, { x: 138 }],
  ['clear of the side', { x: 0, y: 100 }, 200, { x: 12 }],
  ['above, near the lower edge', { x: 20, y: 700 }, 200, { vertical: { bottom: 106 } }],
  ['within the safe area', { x: 20, y: 100 }, 2000, { vertical: { top: 146 }, maxHeight: 612 }],
])('places a menu %s', (_, corner, height, expected) => {
  const frame = { x: 0, y: 0, width: 390, height: 800 };
  const anchor = { ...corner, width: 40, height: 40 };
  expect(placeMenu({ anchor, frame, height, insets: { top: 40, bottom: 30 } })).toMatchObject(
    expected,
  );
});
