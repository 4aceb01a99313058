/*
 * Checks which methods a step-up offers in place of the current one, and in what order. Each case
 * renders the list over the same mocked account, clicks the rows from top to bottom and compares
 * the ids that come back.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { StepUpTfaChangeMethod } from './changeMethod';
import type { TfaMethodType } from './methods';

// Two keys share a type, and a password stands in both lists, so the cases can tell a method's
// type from its id.
jest.mock('../operations/fixed', () => ({
  useListTwoFactorConfigurations: () => ({
    data: {
      main: [
        { type: 'password', id: 'second password' },
        { type: 'yubikey', id: 'first key' },
        { type: 'webauthn', id: 'passkey' },
        { type: 'yubikey', id: 'spare key' },
        { type: 'webauthn_passwordless', id: 'passwordless' },
      ],
      secret: [{ type: 'password', id: 'master' }],
    },
  }),
}));

const labels = {
  google_auth_hotp: 'Counter',
  google_auth_totp: 'App',
  masterKey: 'Master key',
  password: 'Password',
  webauthn: 'Passkey',
  yubikey: 'Key',
};

// Leaving `first key` also rules out `spare key`, which has the same type. Leaving `master` still
// offers `second password`, although both are passwords. Outside the `two-factor` scope the master
// key isn't offered.
test.each<[TfaMethodType, string, string, string[]]>([
  ['yubikey', 'first key', 'two-factor', ['passwordless', 'passkey', 'second password', 'master']],
  ['password', 'master', 'two-factor', ['passwordless', 'passkey', 'first key', 'second password']],
  ['password', 'second password', 'withdrawal', ['passwordless', 'passkey', 'first key']],
])('from %s "%s", a step-up for %s offers %j', (type, id, scope, offered) => {
  const chosen: string[] = [];
  render(
    <StepUpTfaChangeMethod
      onPressMethod={(_type, chosenId) => chosen.push(chosenId)}
      stepUpScope={scope}
      tfaMethod={type}
      tfaMethodId={id}
      translations={labels}
    />,
  );
  for (const row of screen.getAllByRole('button')) fireEvent.click(row);
  expect(chosen).toEqual(offered);
  // The passkey and the passwordless method share one label, hence two matches.
  expect(screen.getAllByText(labels.webauthn)).toHaveLength(2);
});
