/*
 * Gives the selected quote currency in two forms: an observable for flows, and a hook for
 * components.
 */
import { fromObservableStore$, quoteSelector } from '@frontend/app-core';
import { useSelector } from 'react-redux';
import { createStoreObservable } from '../../../base/observables';

export const displayCurrency$ = fromObservableStore$(createStoreObservable(quoteSelector));

export const useDisplayCurrency = (): string => useSelector(quoteSelector);
