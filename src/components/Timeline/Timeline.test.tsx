/*
 * Checks that a spine appears only from two steps on, and that a label without a handler renders
 * no link.
 */
import { screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { Timeline } from './Timeline';

/**
 * It has an actionLabel but deliberately no onActionPress.
 */
const step = { state: 'done', description: 'Today', actionLabel: 'View' } as const;

test.each([
  [['Ordered'], 0],
  [['Ordered', 'Priced'], 1],
])('the steps %j have %d spines, and no link that leads nowhere', async (titles, spines) => {
  await renderApp(() => (
    <Timeline>
      {titles.map((title) => (
        <Timeline.Item key={title} {...step} title={title} />
      ))}
    </Timeline>
  ));
  // Waits for the render, since the absence checked below would also hold on an empty screen.
  await screen.findByText('Ordered');
  expect(screen.queryAllByTestId('TimelineSpine')).toHaveLength(spines);
  expect(screen.queryByText('View')).toBeNull();
});
