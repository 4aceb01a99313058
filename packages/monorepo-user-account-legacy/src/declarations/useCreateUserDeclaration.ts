import type { UserDeclarationPayload } from '@frontend/zweb-internal-handlers';
import { createUserDeclaration } from '@frontend/zweb-internal-handlers';
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { requestOptions } from '../requestOptions';
import { loadMarginEligibilityDeclaration } from '../userAccount/actions';

type Answer = Awaited<ReturnType<typeof createUserDeclaration>>;

export function useCreateUserDeclaration(
  options: UseMutationOptions<Answer, Error, UserDeclarationPayload> = {},
) {
  const dispatch = useDispatch();
  const { mutateAsync, ...state } = useMutation({
    mutationFn: (payload: UserDeclarationPayload) =>
      createUserDeclaration({ payload, options: requestOptions }),
    onSuccess: () => {
      dispatch(loadMarginEligibilityDeclaration());
    },
    ...options,
  });
  return { ...state, createUserDeclaration: mutateAsync };
}
