import { useDispatch } from 'react-redux';
import { useSignUpNavigation } from '../navigation';
import { resetAccountCreation } from '../store/account';
import { setAccountCreatedDate } from '../store/persistedOnboarding';

/** Back to the first step, with the address to correct. */
export function useStartSignUpOver() {
  const navigation = useSignUpNavigation();
  const dispatch = useDispatch();
  return function startOver(email: string): void {
    // First, since a code's screen without its credentials leads on by itself.
    navigation.reset({ routes: [{ name: 'OnboardingEmail', params: { email } }] });
    dispatch(setAccountCreatedDate());
    dispatch(resetAccountCreation());
  };
}
