import type { UserDeclarationPayload } from '@frontend/zweb-internal-handlers';
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { loadMarginEligibilityDeclaration } from '../userAccount/actions';
import { declare } from './declare';

type Answer = Awaited<ReturnType<typeof declare>>;

export function useCreateUserDeclaration(
  options: UseMutationOptions<Answer, Error, UserDeclarationPayload> = {},
) {
  const dispatch = useDispatch();
  const { mutateAsync, ...state } = useMutation({
    mutationFn: declare,
    onSuccess: () => {
      dispatch(loadMarginEligibilityDeclaration());
    },
    ...options,
  });
  return { ...state, createUserDeclaration: mutateAsync };
}
