import { isPay, isPro } from '@frontend/design-system-core';

/** What differs between the maker's apps. */
export function pickByFlavour<Value>({
  consumer,
  pro = consumer,
  pay = consumer,
}: {
  consumer: Value;
  pro?: Value;
  pay?: Value;
}): Value {
  if (isPro) return pro;
  return isPay ? pay : consumer;
}
