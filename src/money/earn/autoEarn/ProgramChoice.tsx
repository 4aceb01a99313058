/*
 * Draws a card with a checkbox for each programme and reports every tick as a whole new list. The
 * choice belongs to the parent: a card looks chosen only once the new list has come back in
 * `chosen`.
 */
import { Card, Checkbox, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { ProgramText } from './ProgramText';
import type { ProgramType } from './programs';
import { useTranslation } from './texts';
import type { Program } from './usePrograms';

interface Props {
  programs: readonly Program[];
  chosen: readonly ProgramType[];
  onChange: (chosen: ProgramType[]) => void;
}

export function ProgramChoice({ programs, chosen, onChange }: Props) {
  const { t } = useTranslation();
  // Builds a new array rather than changing the prop. From [Staking, Defi], a tap on Staking gives
  // [Defi], and another gives [Defi, Staking], so the order follows the taps and not the list.
  const toggle = (type: ProgramType) =>
    onChange(chosen.includes(type) ? chosen.filter((each) => each !== type) : [...chosen, type]);
  return programs.map((program) => {
    const title = t(`AUTOEARN.PROGRAM.${program.key}.TITLE`);
    const isChosen = chosen.includes(program.type);
    // The whole card is the control and carries the role and state for screen readers. The
    // Checkbox inside has no handler and only shows the state.
    return (
      <Card
        key={program.type}
        accessibilityLabel={title}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChosen }}
        onPress={() => toggle(program.type)}
        selected={isChosen}
      >
        <Layout gap={4} horizontal>
          <CircleIcon emphasis="low" icon={program.icon} tone="neutral" />
          <Layout flex gap={1}>
            <Text type="label1">{title}</Text>
            <ProgramText program={program} />
          </Layout>
          <Checkbox selected={isChosen} />
        </Layout>
      </Card>
    );
  });
}
