/*
 * Shows cards as a group of checkboxes and as two groups of radios over the same list of networks.
 * The groups are controlled: each gets its selection from state here and reports changes to the
 * setter.
 */
import {
  CheckboxCardGroup,
  Container,
  RadioCardGroup,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * The name serves as id, so it is what the state holds. Polygon is disabled among the checkboxes
 * only.
 */
const networks = [
  ['Ethereum', 'About 5 minutes'],
  ['Solana', 'Within seconds'],
  ['Polygon', 'About 2 minutes'],
] as const;

const Network = ({ name, time }: { name: string; time: string }) => (
  <>
    <Text type="label1">{name}</Text>
    <Text tone="neutral" type="body2">
      {time}
    </Text>
  </>
);

export default function CardGroupsSection() {
  // The checkboxes keep a list of ids, the radios a single one.
  const [ticked, setTicked] = useState(['Solana']);
  // Both radio variants read this value, so a choice in one shows in the other too.
  const [chosen, setChosen] = useState('Ethereum');
  return (
    <>
      <Example title="Any number, in a container">
        <Container>
          <CheckboxCardGroup onChange={setTicked} selected={ticked}>
            {networks.map(([name, time]) => (
              <CheckboxCardGroup.Item key={name} disabled={name === 'Polygon'} id={name}>
                <Network name={name} time={time} />
              </CheckboxCardGroup.Item>
            ))}
          </CheckboxCardGroup>
        </Container>
      </Example>
      {(['radio', 'border'] as const).map((variant) => (
        <Example key={variant} title={`One, shown by its ${variant}`}>
          <RadioCardGroup onChange={setChosen} selected={chosen} variant={variant}>
            {networks.map(([name, time]) => (
              <RadioCardGroup.Item key={name} cardVariant="on-background" id={name}>
                <Network name={name} time={time} />
              </RadioCardGroup.Item>
            ))}
          </RadioCardGroup>
        </Example>
      ))}
    </>
  );
}
