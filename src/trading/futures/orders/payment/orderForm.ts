/*
 * Lets components read the draft, its instrument and whether it can be submitted from the shared
 * futuresOrders, through useTap.
 */
import { useTap } from '@frontend/app-core';
import { futuresOrders } from '../futuresOrders';

const { store, canSubmitOrder$ } = futuresOrders;

export const usePartialOrderForm = () => useTap(store.activeForm);
export const useSubmittableForm = usePartialOrderForm;
export const useActiveInstrument = () => useTap(store.activeInstrument);
export const useCanSubmit = () => useTap(canSubmitOrder$);
