/*
 * Shows containers in their variants, as a joined stack and at rising elevations. The joined
 * example puts top, middle and bottom parts in that order with a gap of 0, since any space between
 * them would break the stack apart.
 */
import { Container, type Elevation, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Elevations are strings, not numbers, so each value can serve as prop, key and visible label
 * without conversion.
 */
const elevations: Elevation[] = ['none', '1', '2', '3', '4', '5', '6', '7'];

export default function ContainerSection() {
  return (
    <>
      <Example title="Variants">
        <Container>
          <Text>Filled</Text>
        </Container>
        <Container variant="outlined">
          <Text>Outlined</Text>
        </Container>
        <Container variant="glass">
          <Text>Glass</Text>
        </Container>
        <Container variant="gradient">
          <Text>Gradient</Text>
        </Container>
      </Example>
      <Example title="Joined" gap={0}>
        <Container.Top>
          <Text>Top</Text>
        </Container.Top>
        <Container.Mid>
          <Text>Middle</Text>
        </Container.Mid>
        <Container.Bottom>
          <Text>Bottom</Text>
        </Container.Bottom>
      </Example>
      <Example title="Elevations" gap={8}>
        {elevations.map((elevation) => (
          <Container key={elevation} elevation={elevation}>
            <Text type="label2">{elevation}</Text>
          </Container>
        ))}
      </Example>
    </>
  );
}
