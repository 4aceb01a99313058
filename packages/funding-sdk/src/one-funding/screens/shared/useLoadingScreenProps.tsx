/*
 * Supplies the props of a centred screen with a spinner, and optional content above it. Of the
 * common header actions only closing is passed on, so a loading screen offers neither back nor
 * help.
 */
import type { ReactNode } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { InfoContentLayout } from './Body';
import { useOneFundingScreenCommonCallbacks } from './screenActions';

export function useLoadingScreenProps({
  preSpinnerContent,
}: {
  preSpinnerContent?: ReactNode;
} = {}): OneFundingScreenProps {
  const { Spinner } = useOneFundingDepComponents();
  const { onClose } = useOneFundingScreenCommonCallbacks();
  return {
    variant: 'centered-info',
    hasInputs: false,
    onClose,
    bodyMiddleContent: (
      <InfoContentLayout>
        {preSpinnerContent}
        <Spinner size="lg" />
      </InfoContentLayout>
    ),
  };
}

/**
 * Takes no arguments, for callers that need just the plain spinner.
 */
export const useLoadingScreen = () => useLoadingScreenProps();
