import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from './Text';

it('lets a run inside a paragraph keep the font and colour around it, or set its own', () => {
  render(
    <Text type="body2" tone="neutral">
      You pay <Text type="label2">$1</Text> <Text tone="brand">a week</Text>
    </Text>,
  );
  const look = (text: string) => {
    const { color, fontFamily } = screen.getByText(text).style;
    return { color, fontFamily };
  };
  expect(look('$1')).toEqual({ color: '', fontFamily: 'Vorlan-Product-600' });
  expect(look('a week')).toEqual({ color: 'rgb(69, 55, 224)', fontFamily: '' });
});

it('presses a link by mouse and by keyboard, and not the paragraph around it', () => {
  const onPress = jest.fn();
  render(
    <Text>
      Read the <Text onPress={onPress}>terms</Text>
    </Text>,
  );
  const link = screen.getByRole('link', { name: 'terms' });
  fireEvent.click(link);
  fireEvent.keyDown(link, { key: 'Enter' });
  fireEvent.click(screen.getByText('Read the', { exact: false }));
  expect(onPress).toHaveBeenCalledTimes(2);
});
