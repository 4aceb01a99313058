/*
 * Shows tabs on a background and on a container, fixed, loading, and joined to views. Most
 * examples keep their selection in a small wrapper; the one with views holds it itself, because
 * the tabs and the view must follow the same id.
 */
import { Coins, Star } from '@frontend/design-system-icons';
import { Tabs, type TabsProps, TabView, Text } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { View } from 'react-native';
import { Example } from '../Example';

const markets = [
  { id: 'all', label: 'All' },
  { id: 'favourites', label: 'Favourites', icon: Star },
  { id: 'crypto', label: 'Crypto', icon: Coins },
  { id: 'stocks', label: 'Stocks' },
  { id: 'funds', label: 'Funds' },
  { id: 'currencies', label: 'Currencies' },
];
/**
 * The const assertion keeps the tone a literal type; without it the tone would widen to string.
 */
const competitions = [
  { id: 'active', label: 'Active', badgeEnd: { text: '2', tone: 'brand' as const } },
  { id: 'completed', label: 'Completed' },
];
const sizes = ['sm', 'md', 'lg'] as const;

/**
 * The given id is only the starting selection; later presses change the state, which is passed
 * after the spread props.
 */
function Row({ selectedTabId, ...props }: Omit<TabsProps, 'onChange'>) {
  const [selected, setSelected] = useState(selectedTabId);
  return <Tabs {...props} selectedTabId={selected} onChange={setSelected} />;
}

function WithViews() {
  // Must be an id from the competitions list, as the view's index is looked up from it: 'active'
  // gives 0, 'completed' gives 1, and an unknown id would give -1. The selection changes through
  // the tabs' onChange alone.
  const [selected, setSelected] = useState('active');
  return (
    <>
      <Tabs tabs={competitions} selectedTabId={selected} onChange={setSelected} />
      <View style={{ height: 24 }}>
        <TabView
          navigationState={{
            index: competitions.findIndex(({ id }) => id === selected),
            routes: competitions.map(({ id, label }) => ({ key: id, label })),
          }}
          renderScene={({ route }) => <Text tone="neutral">{route.label}</Text>}
        />
      </View>
    </>
  );
}

/**
 * Starting the second row at 'currencies', the last of the six markets, shows a selection at the
 * far end.
 */
export default function TabsSection() {
  return (
    <>
      <Example title="On the background">
        <Row tabs={markets} selectedTabId="all" variant="on-background" />
        <Row tabs={markets} selectedTabId="currencies" variant="on-background" />
      </Example>
      <Example title="On a container">
        {sizes.map((size) => (
          <Row key={size} tabs={competitions} selectedTabId="active" size={size} />
        ))}
      </Example>
      <Example title="Fixed">
        <Row tabs={competitions} selectedTabId="completed" scrollEnabled={false} />
      </Example>
      <Example title="With their views, which keep their place">
        <WithViews />
      </Example>
      <Example title="Loading">
        <Row tabs={competitions} selectedTabId="active" skeleton />
      </Example>
    </>
  );
}
