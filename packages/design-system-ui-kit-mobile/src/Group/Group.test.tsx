/*
 * Renders groups whose members print the positions they receive, so the expected text shows which
 * child got which place.
 */
import { render } from '@testing-library/react';
import { Text } from '../Text';
import { Group } from '.';

/**
 * Prints the values in the order they were handed over: in `[first last]` the place in the column
 * comes before the place in the row.
 */
const Member = (props: { groupPosition?: string; horizontalGroupPosition?: string }) => (
  <Text>{`[${Object.values(props).join(' ')}]`}</Text>
);
/**
 * A type that isn't in `allowed`: a column passes it over, which prints `[]`, but a row still
 * places it.
 */
const Other = (props: object) => <Member {...props} />;

it.each([
  [
    'one member',
    <Group key="" allowed={[Member]}>
      <Member />
    </Group>,
    '[single]',
  ],
  [
    'members around something else',
    <Group key="" allowed={[Member]}>
      <Member />
      {null}
      <Other />
      <Member />
      <Member />
    </Group>,
    '[first][][middle][last]',
  ],
  [
    'a row above a member',
    <Group key="" allowed={[Member]}>
      <Group.Horizontal>
        <Other />
        <Other />
      </Group.Horizontal>
      <Member />
    </Group>,
    '[first first][first last][last]',
  ],
])('places %s', (_, group, expected) => {
  expect(render(group).container.textContent).toBe(expected);
});
