/*
 * Joins cards, fields and dropdown buttons into groups. A group stacks its children, and a
 * horizontal group inside it sets its own side by side, so two rows of two cards make a grid. The
 * cards have a gap between them, while fields and buttons leave it out and take the group's
 * default.
 */
import {
  BaseDropdownButton,
  Card,
  Group,
  PasswordInput,
  Text,
  TextInput,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Called as a plain function, so the card itself, not a wrapper component, becomes the row's
 * child.
 */
const figure = (label: string, value: string) => (
  <Card fullWidth gap={1}>
    <Text tone="neutral" type="body3">
      {label}
    </Text>
    <Text type="value1">{value}</Text>
  </Card>
);

export default function GroupSection() {
  return (
    <>
      <Example title="A grid of cards">
        <Group gap={4}>
          <Group.Horizontal gap={4}>
            {figure('Market cap', '$1.90T')}
            {figure('Volume', '$48.2B')}
          </Group.Horizontal>
          <Group.Horizontal gap={4}>
            {figure('High', '$97,104.20')}
            {figure('Low', '$92,880.05')}
          </Group.Horizontal>
        </Group>
      </Example>
      <Example title="Fields">
        <Group>
          <TextInput defaultValue="demo@vorlan.test" label="E-mail" />
          <Group.Horizontal>
            <TextInput label="Postcode" />
            <TextInput label="City" />
          </Group.Horizontal>
          <PasswordInput label="Password" />
        </Group>
      </Example>
      <Example title="Dropdown buttons">
        <Group>
          <BaseDropdownButton label="Buy" size="xxl" value="Bitcoin" />
          <BaseDropdownButton label="Repeat" size="xxl" value="Weekly" />
        </Group>
      </Example>
    </>
  );
}
