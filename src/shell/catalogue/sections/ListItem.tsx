/*
 * Shows list rows in their main uses: assets, settings, a single choice, long labels, a range of
 * paddings and loading placeholders. Two small helpers build the left and right label columns that
 * many of the rows share. The section holds two pieces of state, one for the notification switch
 * and one for the chosen language, and passes them down to the rows that display them. The other
 * press handlers do nothing.
 */
import type { Tone } from '@frontend/design-system-core';
import { Bank, Bell, Globe, Star } from '@frontend/design-system-icons';
import { Container, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * Shared by the rows that should be pressable but lead nowhere in the catalogue.
 */
const nothing = () => undefined;
/**
 * The const assertion keeps the literal types, so an entry that is not a valid padding size fails
 * to compile where it is passed to ListItem.
 */
const paddings = ['none', 'sm', 'md', 'lg', 'xl'] as const;
/**
 * Each name serves as React key, label and stored value at once, so the entries must stay unique.
 */
const languages = ['English', 'Deutsch', 'Español'];

/**
 * Left column of a row: a primary label above a secondary one. The long-label example writes this
 * column out by hand because it needs the wrap prop, which this helper does not pass on.
 */
const Names = ({ title, detail }: { title: string; detail: string }) => (
  <ListItem.Left>
    <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
    <ListItem.SecondaryLabel>{detail}</ListItem.SecondaryLabel>
  </ListItem.Left>
);

/**
 * Right column of a row. The tone colours the second label alone and is not derived from the sign
 * of the change, so a caller has to pass a matching pair, such as "+3.12%" with "positive".
 */
const Amounts = ({ value, change, tone }: { value: string; change: string; tone: Tone }) => (
  <ListItem.Right>
    <ListItem.RightPrimaryLabel>{value}</ListItem.RightPrimaryLabel>
    <ListItem.SecondaryLabel tone={tone}>{change}</ListItem.SecondaryLabel>
  </ListItem.Right>
);

/**
 * Texts long enough to overflow a phone's width. The title is rendered without wrap and the detail
 * with it, which puts both behaviours side by side in one row.
 */
const longLabels = {
  title: 'A payment method with a name that is much too long for one line',
  detail: 'The explanation below it may take as many lines as it needs to say everything.',
};

/**
 * The settings rows differ on purpose: the first has a switch and no press handler of its own, the
 * second navigates, and the third adds disabled to the same navigation props. In the padding
 * example the gap is 0, so the distance between rows comes from the rows' own padding.
 */
export default function ListItemSection() {
  // Controls the switch from outside: the change handler flips this value, and the new render
  // hands it back as selected.
  const [isOn, setIsOn] = useState(true);
  // Must start as one of the names in the languages list, or no row would be selected at first.
  // Pressing "Deutsch" stores that string, so the comparison holds for that row and fails for the
  // other two, which keeps the choice single.
  const [language, setLanguage] = useState('English');
  return (
    <>
      <Example title="Assets">
        <Container horizontalPaddingSize="md" verticalPaddingSize="none">
          <ListItem icon={<ListItem.AssetIcon asset="BTC" />} onPress={nothing}>
            <Names title="Bitcoin" detail="0.2914 BTC" />
            <Amounts value="$27,980.12" change="+3.12%" tone="positive" />
          </ListItem>
          <ListItem icon={<ListItem.AssetIcon asset="SOL" />} onPress={nothing}>
            <Names title="Solana" detail="14.250 SOL" />
            <Amounts value="$2,218.02" change="−0.64%" tone="negative" />
          </ListItem>
          <ListItem
            icon={<ListItem.AssetPairIcon primary="ETH" secondary="USD" />}
            onPress={nothing}
          >
            <Names title="Ethereum" detail="Against the US dollar" />
            <ListItem.RightBadge text="New" tone="positive" />
          </ListItem>
          <ListItem
            icon={<ListItem.AssetPairIcon primary="ETH" secondary={Star} />}
            onPress={nothing}
          >
            <Names title="Ethereum" detail="A favourite" />
          </ListItem>
        </Container>
      </Example>
      <Example title="Settings">
        <Container horizontalPaddingSize="md" verticalPaddingSize="none">
          <ListItem icon={<ListItem.CircleIcon icon={Bell} tone="neutral" />}>
            <Names title="Push notifications" detail="Prices, orders and news" />
            <ListItem.Switch
              accessibilityLabel="Push notifications"
              selected={isOn}
              onChange={() => setIsOn(!isOn)}
            />
          </ListItem>
          <ListItem
            icon={<ListItem.CircleIcon icon={Bank} tone="neutral" />}
            showNavigationHint
            onPress={nothing}
          >
            <Names title="Bank accounts" detail="Two accounts" />
          </ListItem>
          <ListItem
            disabled
            icon={<ListItem.CircleIcon icon={Globe} tone="neutral" />}
            showNavigationHint
            onPress={nothing}
          >
            <Names title="Region" detail="Disabled: the labels are dimmed" />
          </ListItem>
        </Container>
      </Example>
      <Example title="A single choice">
        <Container paddingSize="none">
          {languages.map((name) => (
            <ListItem
              key={name}
              selected={name === language}
              spacingHorizontal={5}
              verticalPaddingSize="xl"
              onPress={() => setLanguage(name)}
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
              </ListItem.Left>
            </ListItem>
          ))}
        </Container>
      </Example>
      <Example title="Long labels: cut, and wrapped">
        <ListItem align="start" icon={<ListItem.CircleIcon icon={Bank} tone="neutral" />}>
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>{longLabels.title}</ListItem.LeftPrimaryLabel>
            <ListItem.SecondaryLabel wrap>{longLabels.detail}</ListItem.SecondaryLabel>
          </ListItem.Left>
          <Amounts value="$1,940.22" change="available" tone="neutral" />
        </ListItem>
      </Example>
      <Example title="Vertical paddings" gap={0}>
        {paddings.map((size) => (
          <ListItem key={size} verticalPaddingSize={size} onPress={nothing}>
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel>{size}</ListItem.LeftPrimaryLabel>
            </ListItem.Left>
          </ListItem>
        ))}
      </Example>
      <Example title="Not there yet">
        <ListItem icon={<ListItem.AssetIcon asset="BTC" skeleton />}>
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel skeleton />
            <ListItem.SecondaryLabel skeleton />
          </ListItem.Left>
          <ListItem.Right>
            <ListItem.RightPrimaryLabel skeleton />
          </ListItem.Right>
        </ListItem>
      </Example>
    </>
  );
}
