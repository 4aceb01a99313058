import { ErrorMessages } from '@shopify/flash-list/dist/errors/ErrorMessages';
import type { LayoutChangeEvent } from 'react-native';
import { ignoreGoneRow } from './ignoreGoneRow';

test('only the error of a row that is gone is ignored', () => {
  const report = (message: string) =>
    ignoreGoneRow(() => {
      throw new Error(message);
    })({} as LayoutChangeEvent);
  expect(() => report(ErrorMessages.indexOutOfBounds)).not.toThrow();
  expect(() => report('Another')).toThrow('Another');
});
