import { defineFeature, screen } from '../../../base/registry';

interface CreatePasscodeParams {
  viaSignIn: boolean;
  viaSignUp: boolean;
  onPasscodeCreated?: () => void;
}

export const routes = {
  root: {
    // It opens in the moment of the sign-in, before the navigator holds the customer's routes.
    CreatePasscode: screen<CreatePasscodeParams>({
      access: 'everybody',
      options: { gestureEnabled: false },
    }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
