import { SignInScreen } from './SignInScreen';
import { SignInTfaScreen } from './SignInTfaScreen';

/** The screens of the sign-in stack, by the names of their routes. */
export const signInScreens = {
  SignIn: SignInScreen,
  SignInTfa: SignInTfaScreen,
};
