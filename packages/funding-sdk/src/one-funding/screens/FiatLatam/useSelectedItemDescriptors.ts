/*
 * Makes a list of one card for the selected method, described by the masked Pix key or, where that
 * gives nothing, by the end of the CLABE. The list is the same object until the card or one of
 * these values changes.
 */
import { useMemo } from 'react';
import { maskExceptLast4, maskPixKey } from '../../../core/utils';
import { useFundingSDKState, useIsFocused } from '../../context';
import { type SelectedItemDescriptor, useSelectedItemCardForMethod } from '../../data';

/**
 * Inputs that are not strings count as absent.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The method, with the end of the key or the account that the money goes to. */
export function useSelectedItemDescriptors(): SelectedItemDescriptor[] {
  const card = useSelectedItemCardForMethod();
  const [values] = useFundingSDKState('inputFormValues', useIsFocused());
  const pixKey = asText(values?.pix_key);
  const clabe = asText(values?.clabe);
  return useMemo(
    () => [
      {
        ...card,
        cardProps: {
          ...card.cardProps,
          itemDescription: maskPixKey(pixKey) ?? maskExceptLast4(clabe),
        },
      },
    ],
    [card, pixKey, clabe],
  );
}
