// biome-ignore-all lint/suspicious/noArrayIndexKey: placeholders have nothing but their place
import type { SkeletonItemProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';

/**
 * One line of placeholders, from left to right.
 */
type Row = readonly Pick<SkeletonItemProps, 'width' | 'height'>[];

/**
 * Stacks the rows and pushes the columns of each apart, so two narrow columns stand at opposite
 * edges and a full-width one fills the line.
 */
function SkeletonLayout({ rows }: { rows: readonly Row[] }) {
  const { Layout, SkeletonItem } = useOneFundingDepComponents();
  return (
    <Layout gap={5}>
      {rows.map((columns, row) => (
        <Layout key={row} horizontal justify="between">
          {columns.map(({ width, height }, column) => (
            <SkeletonItem key={column} width={width} height={height} />
          ))}
        </Layout>
      ))}
    </Layout>
  );
}
SkeletonLayout.displayName = 'SkeletonLayout';

const fullRow = (height: number): Row => [{ width: '100%', height }];
/**
 * Repeats one row object five times, which works because rows are read-only and keyed by place.
 */
const fiveOf = (row: Row) => Array.from({ length: 5 }, () => row);

const ASSET_ROW: Row = [
  { width: 150, height: 20 },
  { width: 30, height: 20 },
];

export const Skeleton = {
  Layout: SkeletonLayout,
  LoadingRow: () => <SkeletonLayout rows={[fullRow(32)]} />,
  // Six rows in all: a full-width one of height 30, then five asset rows.
  AssetList: () => <SkeletonLayout rows={[fullRow(30), ...fiveOf(ASSET_ROW)]} />,
  BankList: () => <SkeletonLayout rows={fiveOf(fullRow(20))} />,
};
