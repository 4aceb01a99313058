/*
 * Switches back and forth between two tabs, one of which holds a film, and checks the order in
 * which the media element is told to play and pause.
 */
import { TabView } from '@frontend/design-system-ui-kit-mobile';
import { render } from '@testing-library/react';
import { Film } from './Film';

test('a film rests while another tab is shown, and goes on afterwards, each time', () => {
  const told: string[] = [];
  const { prototype } = HTMLMediaElement;
  // Has to return a promise, as the web film calls catch on the result of play.
  jest.spyOn(prototype, 'play').mockImplementation(async () => void told.push('play'));
  jest.spyOn(prototype, 'pause').mockImplementation(() => void told.push('pause'));
  const draw = (index: number) => (
    <TabView
      navigationState={{ index, routes: [{ key: 'all' }, { key: 'shares' }] }}
      renderScene={({ route }) =>
        route.key === 'all' ? <Film isPlaying uri="https://films.test/1.mp4" /> : null
      }
    />
  );
  const { rerender } = render(draw(0));
  // The first drawing plays; the indexes 1, 0, 1, 0 then add pause, play, pause, play, which makes
  // the five calls expected below.
  for (const index of [1, 0, 1, 0]) rerender(draw(index));
  expect(told).toEqual(['play', 'pause', 'play', 'pause', 'play']);
});
