import { Text } from '@frontend/design-system-ui-kit-mobile';
import type { Choice, SchemaFieldProps } from '@frontend/kyc-flows';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { act, fireEvent, screen } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { FlowStepProvider, useFlowStep } from '../flow/FlowStep';
import { getButtoni18nKey, shouldSubmitOnAgreement } from '../machine/agreementRules';
import { KycFlowsMachineProviderContext } from '../machine/machineContext';
import { collectionDefaults, KycFlowCollectionContext } from './collectionContext';
import { SchemaContextViewer } from './display/lists';
import { toLayoutProps } from './display/SchemaLayout';
import { SchemaOTPField, SchemaRefreshField } from './inputs/codeFields';
import { SchemaMultiSelect } from './inputs/selectFields';
import { SchemaText } from './texts/SchemaText';
import { createTranslationDelegator, translationDelegator } from './texts/translationDelegator';

runSandbox();

defineTexts({
  'kycFlows.Form.probe.pattern': 'Nine digits',
  'kycFlows.Form.probe.note':
    'From <Date>{{since}}</Date>, <Info as="alert" headerKey="Why" descriptionKey="Because">{{who}}</Info>',
});

const show = (content: ReactNode) => renderApp(() => content);

test('names become keys, and errors fall back from the field to the form', () => {
  expect(translationDelegator.getFormValue('a:b:c')).toBe('kycFlows.Form.a.b.c');
  expect(createTranslationDelegator({ everyColon: false }).getFormValueKey('a:b:c')).toBe(
    'kycFlows.Form.a.b:c',
  );
  expect(translationDelegator.getFormValueKey('country:DE')).toBe('country.DE');
  expect(translationDelegator.getFormError('probe', 'pattern')).toBe('Nine digits');
  expect(translationDelegator.getFormError('probe', 'required')).toBe('This is required.');
});

test('a text draws its tags, but none that a value brings', async () => {
  const context = { since: '2025-05-10', who: '<Link>you</Link>' };
  await show(<SchemaText context={context} i18nKey="kycFlows:Form:probe:note" />);
  await screen.findByText(/From May 10, 2025/);
  fireEvent.click(screen.getByText('<Link>you</Link>'));
  await screen.findByText('Because');
});

test('only secure addresses of the context become links', async () => {
  const links = [
    { title: 'Safe', url: 'https://a.example' },
    { title: 'Script', url: 'javascript:1' },
    'text',
  ];
  await show(<SchemaContextViewer context={{ legal: { links } }} target="legal.links" />);
  expect((await screen.findAllByRole('link')).map((link) => link.textContent)).toEqual(['Safe']);
});

test('a new code can be asked for after 56 seconds', async () => {
  const onSubmitCustom = jest.fn().mockResolvedValue(true);
  jest.useFakeTimers();
  await show(
    <KycFlowCollectionContext value={{ ...collectionDefaults, onSubmitCustom }}>
      <SchemaRefreshField fieldKey="resend" />
    </KycFlowCollectionContext>,
  );
  screen.getByText(/in 56 s/);
  act(() => jest.advanceTimersByTime(56_000));
  jest.useRealTimers();
  fireEvent.click(screen.getByText('Send a new code'));
  expect(onSubmitCustom).toHaveBeenCalledWith({ resend: true });
  await screen.findByText('We’ve sent you a new code');
});

const choiceField = {
  type: 'array',
  items: { enum: ['savings', 'salary'] },
  allowCustom: true,
};
function ChoiceForm() {
  const [value, onChange] = useState<Choice['const'][]>();
  const props = { field: choiceField, name: 'source', value } as SchemaFieldProps<typeof value>;
  return (
    <>
      <SchemaMultiSelect {...props} onChange={onChange} />
      <Text>{JSON.stringify(value)}</Text>
    </>
  );
}

test('own words that pass through one of the choices stay own words', async () => {
  await renderApp(ChoiceForm);
  const tick = (place: number) =>
    fireEvent.click(screen.getAllByRole('checkbox')[place] as HTMLElement);
  const type = (value: string) =>
    fireEvent.change(screen.getByRole('textbox'), { target: { value } });
  tick(2);
  type('savings');
  tick(1);
  screen.getByText('["salary","savings"]');
  type('savings account');
  tick(0);
  screen.getByText('["salary","savings","savings account"]');
});

const codeField = { type: 'string', format: 'otp' };
const codeFlow = {
  name: 'f',
  title: 's',
  next: { data_schema: { properties: { code: codeField } } },
};
function CodeForm() {
  const { answers, getAnswers, setFieldValue, send } = useFlowStep();
  const props = { field: codeField, name: 'code', value: answers.code } as SchemaFieldProps<string>;
  return (
    <KycFlowCollectionContext
      value={{ ...collectionDefaults, onSubmit: () => void send(getAnswers()) }}
    >
      <SchemaOTPField {...props} onChange={(code) => setFieldValue('code', code)} />
      <Text>{JSON.stringify(answers)}</Text>
    </KycFlowCollectionContext>
  );
}

test.each([
  ['was refused', [{ field: 'code' }]],
  ['got lost', []],
])('a code that %s can be typed and sent anew', async (_, errors) => {
  const submit = jest.fn().mockResolvedValue({ status: 'failed', errors });
  await show(
    <KycFlowsMachineProviderContext value={{ submit } as never}>
      <FlowStepProvider flow={codeFlow as never} openLink={() => {}} uiSchema={undefined}>
        <CodeForm />
      </FlowStepProvider>
    </KycFlowsMachineProviderContext>,
  );
  const input = await screen.findByRole<HTMLInputElement>('textbox');
  for (const times of [1, 2]) {
    fireEvent.change(input, { target: { value: '111111' } });
    fireEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
    expect(submit).toHaveBeenCalledTimes(times);
    expect(submit).toHaveBeenLastCalledWith({ code: '111111' }, expect.anything());
    expect(input.value).toBe('');
    screen.getByText('{}');
  }
});

test.each([
  [{ gap: '4' }, { gap: 4 }],
  [{ gap: 3 }, { gap: undefined }],
  [{ direction: 'row-reverse' }, { horizontal: true, reverse: true }],
  [
    { direction: { sm: 'row' }, align: { sm: 'end' } },
    { horizontal: false, align: undefined },
  ],
])('a group with %j', (attributes, expected) =>
  expect(toLayoutProps(attributes)).toMatchObject(expected),
);

test('the rules of agreements', () => {
  expect(
    shouldSubmitOnAgreement('terms_of_service', 'us_terms_of_service', 'terms_of_service'),
  ).toBe(true);
  expect(shouldSubmitOnAgreement('terms_of_service', 'us_terms_of_service', 'pii')).toBe(false);
  expect(getButtoni18nKey('tarsel_terms_of_service', 0)).toBe(
    'tarsel_terms_of_service.Modal.buttonText',
  );
  expect(getButtoni18nKey('tarsel_terms_of_service', 1)).toBeUndefined();
});
