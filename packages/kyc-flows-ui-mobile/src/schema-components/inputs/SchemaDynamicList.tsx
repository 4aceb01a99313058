/*
 * Edits an answer that is a list, drawing each entry through `renderItem` with a remove button,
 * and offering an add button while the list is shorter than `maxItems`. The entries belong to the
 * parent, so adding and removing both pass a new array to `onChange`.
 */
import { Plus } from '@frontend/design-system-icons';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { getDefaultAnswers } from '@frontend/kyc-flows';
import { useState } from 'react';
import { useTranslation } from '../../texts';
import { FieldFrame, type FieldProps } from './FieldFrame';

export function SchemaDynamicList(props: FieldProps<unknown[]>) {
  const { t } = useTranslation();
  const { value: entries = [], onChange, field, renderItem } = props;
  // Entries have no identity. After a removal all are drawn anew, so none keeps another's draft.
  const [removals, setRemovals] = useState(0);
  // Removing one of three entries turns `0-0`, `0-1`, `0-2` into `1-0`, `1-1`, which makes React
  // mount the rest afresh. Adding keeps the existing keys, so drafts survive it.
  const keys = entries.map((_, place) => `${removals}-${place}`);
  // Entries with properties start from their defaults, and others start as undefined, which still
  // takes a place in the list.
  const blank = field.items?.properties ? getDefaultAnswers(field.items) : undefined;

  function remove(place: number) {
    setRemovals(removals + 1);
    onChange(entries.filter((_, other) => other !== place));
  }

  return (
    <FieldFrame {...props} hasLabelAbove>
      {keys.map((key, place) => (
        <Layout key={key}>
          {renderItem(place)}
          <Button
            alignSelf="end"
            emphasis="none"
            onPress={() => remove(place)}
            size="sm"
            text={t('kycFlows.Form.list.remove')}
            tone="negative"
          />
        </Layout>
      ))}
      {entries.length < (field.maxItems ?? Number.POSITIVE_INFINITY) && (
        <Button
          alignSelf="start"
          emphasis="medium"
          iconStart={Plus}
          onPress={() => onChange([...entries, blank])}
          text={t(entries.length > 0 ? 'kycFlows.Form.list.add' : 'kycFlows.Form.list.addFirst')}
        />
      )}
    </FieldFrame>
  );
}
