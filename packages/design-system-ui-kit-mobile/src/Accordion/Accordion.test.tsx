import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from '../Text';
import { Accordion } from '.';

it.each([
  [false, [['fees', 'limits'], ['fees']], 'About fees'],
  [true, [['limits'], []], undefined],
])('with singleOpen %s reports what is open', (singleOpen, reports, openText) => {
  const onChange = jest.fn();
  render(
    <Accordion expandedDefault={['fees']} onChange={onChange} singleOpen={singleOpen}>
      {['fees', 'limits'].map((id) => (
        <Accordion.Item key={id} id={id} title={id}>
          <Text>About {id}</Text>
        </Accordion.Item>
      ))}
    </Accordion>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'limits', expanded: false }));
  fireEvent.click(screen.getByRole('button', { name: 'limits', expanded: true }));
  expect(onChange.mock.calls.map(([ids]) => ids)).toEqual(reports);
  expect(screen.queryByText(/About/)?.textContent).toBe(openText);
});
