import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { type ReactElement, useEffect } from 'react';
import { NextBestActionItemBase } from './NextBestActionItemBase';
import { useNextBestActionList } from './NextBestActionListProvider';
import type { NextBestActionItemType, NextBestActionStatus } from './nextBestActions';
import { type nextBestActionTexts, useTranslation } from './texts';

type ItemKey = Extract<TextKey<typeof nextBestActionTexts>, `NEXT_BEST_ACTION.${string}`>;
type Subject = ItemKey extends `NEXT_BEST_ACTION.ITEM.${infer Name}.${string}` ? Name : never;

interface ItemProps {
  type: NextBestActionItemType;
  icon: ReactElement;
  /** The middle of its text keys. */
  subject: Subject;
  /** For the texts that name one. */
  rate?: string;
  onPress: () => void;
}

function Row({ subject, rate, ...row }: ItemProps) {
  const { t } = useTranslation();
  return (
    <NextBestActionItemBase
      {...row}
      description={t(`NEXT_BEST_ACTION.ITEM.${subject}.DESCRIPTION`)}
      title={t(`NEXT_BEST_ACTION.ITEM.${subject}.TITLE`, { rate })}
    />
  );
}

/** A suggestion that suits everybody. */
export function OpenItem(props: ItemProps) {
  const { type } = props;
  const { updateStatus } = useNextBestActionList();
  useEffect(() => updateStatus(type, 'available'), [type, updateStatus]);
  return <Row {...props} />;
}

interface GuardedItemProps extends Omit<ItemProps, 'onPress'> {
  status: NextBestActionStatus;
  /** What the list holds for the item. */
  knownStatus: NextBestActionStatus | undefined;
  /** Missing while there is nowhere to lead to. */
  onPress: (() => void) | undefined;
}

/** A suggestion that has found out whether it suits the customer, and tells the list. */
export function GuardedItem({ status, knownStatus, onPress, ...item }: GuardedItemProps) {
  const { type } = item;
  const { updateStatus } = useNextBestActionList();
  useEffect(() => {
    if (status !== knownStatus) updateStatus(type, status);
  }, [type, status, knownStatus, updateStatus]);
  return status === 'available' && onPress ? <Row {...item} onPress={onPress} /> : null;
}
