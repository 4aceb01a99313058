import { typeStyle } from '@frontend/design-system-core';
import { DesignSystemProvider, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { Pressable, StyleSheet, Text, View } from 'react-native';

const holdings = Array.from({ length: 1000 }, (_, index) => ({
  code: `${String.fromCharCode(65 + (index % 26))}${index}`,
  name: `Asset ${index + 1}`,
  amount: `${index * 3}.25`,
  value: `$${index * 7}.50`,
  change: `${index % 9}.12%`,
  isUp: index % 3 > 0,
  color: `hsl(${(index * 47) % 360}, 60%, 45%)`,
}));

type Row = (typeof holdings)[number];
type RenderRow = ListRenderItem<Row>;

const open = () => undefined;

const renderKitRow: RenderRow = ({ item }) => (
  <ListItem
    icon={<ListItem.AssetIcon asset={item.code} />}
    onPress={open}
    spacingHorizontal={5}
    verticalPaddingSize="lg"
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{item.name}</ListItem.LeftPrimaryLabel>
      <ListItem.SecondaryLabel>{item.amount}</ListItem.SecondaryLabel>
    </ListItem.Left>
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>{item.value}</ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel tone={item.isUp ? 'positive' : 'negative'}>
        {item.change}
      </ListItem.SecondaryLabel>
    </ListItem.Right>
  </ListItem>
);

const renderPlainRow: RenderRow = ({ item }) => (
  <Pressable
    onPress={open}
    role="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={[styles.disc, { backgroundColor: item.color }]}>
      <Text style={styles.label}>{item.code.charAt(0)}</Text>
    </View>
    <View style={styles.left}>
      <Text numberOfLines={1} style={styles.label}>
        {item.name}
      </Text>
      <Text numberOfLines={1} style={styles.secondary}>
        {item.amount}
      </Text>
    </View>
    <View style={styles.right}>
      <Text numberOfLines={1} style={styles.value}>
        {item.value}
      </Text>
      <Text numberOfLines={1} style={[styles.secondary, item.isUp ? styles.up : styles.down]}>
        {item.change}
      </Text>
    </View>
  </Pressable>
);

/** Both kinds of rows stand in the recycling list of the app's screens, and have its fonts. */
const List = ({ renderItem }: { renderItem: RenderRow }) => (
  <DesignSystemProvider>
    <FlashList data={holdings} renderItem={renderItem} testID="list" />
  </DesignSystemProvider>
);

export const KitList = () => <List renderItem={renderKitRow} />;
export const PlainList = () => <List renderItem={renderPlainRow} />;

/** A text among the items is the heading of a day. */
export const PlainDayList = ({ items }: { items: (Row | string)[] }) => (
  <DesignSystemProvider>
    <FlashList
      data={items}
      getItemType={(item) => typeof item}
      renderItem={({ item, ...info }) =>
        typeof item === 'string' ? (
          <Text style={styles.day}>{item}</Text>
        ) : (
          renderPlainRow({ ...info, item })
        )
      }
      testID="list"
    />
  </DesignSystemProvider>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  day: { ...typeStyle('label2', 'trade'), paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 },
  pressed: { backgroundColor: 'lightgrey' },
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
  label: { ...typeStyle('label2', 'trade') },
  value: { ...typeStyle('value2', 'trade') },
  secondary: { ...typeStyle('body3', 'trade'), color: 'grey' },
  up: { color: 'green' },
  down: { color: 'red' },
});
