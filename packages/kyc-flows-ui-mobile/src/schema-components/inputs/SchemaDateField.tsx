/*
 * Lets a date be typed as day, month and year in separate boxes, and answers with one string in
 * year-month-day order. The typed parts are local state, while the answer goes up through
 * `onChange` on each edit, even when incomplete. A full date outside the bounds gets a mark at its
 * end, from which the error to show is later chosen. The bounds are settled once, before the
 * picker is drawn.
 */
import { Layout, TextInput, type TextInputHandle } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings } from '@frontend/formatting-core';
import { formatISO } from 'date-fns/formatISO';
import { subYears } from 'date-fns/subYears';
import { useRef, useState } from 'react';
import { useTranslation } from '../../texts';
import { getGroupPosition } from '../attributes';
import { FieldFrame, type FieldProps } from './FieldFrame';
import { getFieldName } from './fieldTexts';

interface DateBounds {
  minDate: string;
  maxDate: string;
}

type DatePart = 'day' | 'month' | 'year';
type DateParts = Record<DatePart, string>;
const LENGTHS = { day: 2, month: 2, year: 4 };

const isDatePart = (type: string): type is DatePart => Object.hasOwn(LENGTHS, type);

/** As the locale writes a date. Digits typed without a look at the boxes then land where meant. */
const getPartsInOrder = (locale: string): DatePart[] =>
  new Intl.DateTimeFormat(locale, { year: 'numeric', month: '2-digit', day: '2-digit' })
    .formatToParts()
    .map(({ type }) => type)
    .filter(isDatePart);

/** Marks an answer as outside the field's bounds, so that it passes for no date. */
const OUT_OF_BOUNDS = '!';

/**
 * Splits `2001-04-09` into year 2001, month 04 and day 09. The mark is dropped first, so it cannot
 * end up in the day box.
 */
function toParts(answer = ''): DateParts {
  const [year = '', month = '', day = ''] = answer.replace(OUT_OF_BOUNDS, '').split('-');
  return { day, month, year };
}

/**
 * Three empty boxes give undefined, so a cleared field counts as unanswered. A partial date keeps
 * its hyphens: the year 1990 alone gives `1990--`, which `toParts` can split again.
 */
function toAnswer({ day, month, year }: DateParts, { minDate, maxDate }: DateBounds) {
  if (!day && !month && !year) return undefined;
  const date = [year, ...[month, day].map((part) => (part ? part.padStart(2, '0') : ''))].join('-');
  // Ten characters mean that all parts are filled, and dates in this form sort as text in the same
  // order as in time.
  const isOutside = date.length === 10 && (date < minDate || date > maxDate);
  return isOutside ? date + OUT_OF_BOUNDS : date;
}

/** Three named boxes: a birthday is typed sooner than scrolled to. */
export function DatePicker({ minDate, maxDate, ...props }: FieldProps<string> & DateBounds) {
  const { t } = useTranslation();
  const { value, onChange, field } = props;
  // Holds the digits as typed, because the answer pads them. A day typed as `3` is `03` in the
  // answer, and drawing that back would fill the box before a second digit could be typed.
  const [typed, setTyped] = useState(() => toParts(value));
  // The answer may also change without a key, as when the customer starts over.
  const parts = toAnswer(typed, { minDate, maxDate }) === value ? typed : toParts(value);
  const { dateFormat } = useFormattingSettings();
  const order = getPartsInOrder(dateFormat);
  const boxes = useRef<(TextInputHandle | null)[]>([]);
  /** The box that the last digit led to. Who then presses Tab, as in other fields, means this one. */
  const reached = useRef<number>(undefined);
  // The mark does not disturb the comparison. With a `maxDate` of 2008-05-01, `2010-01-01!` is not
  // below the minimum, so the broken bound is `maxDate`.
  const brokenBound = value?.endsWith(OUT_OF_BOUNDS) && (value < minDate ? 'minDate' : 'maxDate');
  // The bound only replaces an error that is already reported, so a date out of range is not
  // flagged before the form does so.
  const error = props.error && (brokenBound || props.error);

  return (
    <FieldFrame {...props} error={error} field={{ ...field, minDate, maxDate }} hasLabelAbove>
      <Layout accessibilityLabel={getFieldName(props)} gap={1} horizontal role="group">
        {order.map((part, place) => (
          <Layout key={part} flex={part === 'year' ? 4 : 3}>
            <TextInput
              autoComplete="off"
              error={Boolean(error)}
              horizontalGroupPosition={getGroupPosition(place, order)}
              inputMode="numeric"
              label={t(`kycFlows.Form.date.${part}`)}
              maxLength={LENGTHS[part]}
              onChange={(text) => {
                // Builds on `parts` and not on `typed`, or else old digits would return after the
                // answer was changed from outside.
                const next = { ...parts, [part]: text.replace(/\D/g, '') };
                setTyped(next);
                onChange(toAnswer(next, { minDate, maxDate }));
                if (next[part].length < LENGTHS[part] || !boxes.current[place + 1]) return;
                boxes.current[place + 1]?.focus();
                // Set after `focus()`, so that a blur handled during that call does not wipe it.
                reached.current = place + 1;
              }}
              onBlur={() => {
                reached.current = undefined;
              }}
              onKeyPress={(event) => {
                const { key, shiftKey } = event.nativeEvent as unknown as KeyboardEvent;
                // Focus has already moved here by itself, so a Tab or Enter pressed out of habit
                // would skip this box. The press is swallowed once and the note is then cleared,
                // so a second one acts as usual. Shift with Tab still goes back.
                const isMeantForThis =
                  reached.current === place && (key === 'Tab' || key === 'Enter');
                if (isMeantForThis && !shiftKey) event.preventDefault();
                reached.current = undefined;
              }}
              ref={(box) => {
                boxes.current[place] = box;
              }}
              value={parts[part]}
            />
          </Layout>
        ))}
      </Layout>
    </FieldFrame>
  );
}

const yearsAgo = (years: number) =>
  formatISO(subYears(Date.now(), years), { representation: 'date' });

export function SchemaDateField(props: FieldProps<string> & Partial<DateBounds>) {
  // Computed on the first render and then kept, so later changes to these props have no effect.
  // Bounds on the props win over those of the field, and the fallback runs from 117 to 17 years
  // ago.
  const [bounds] = useState(() => ({
    minDate: props.minDate ?? props.field.minDate ?? yearsAgo(117),
    maxDate: props.maxDate ?? props.field.maxDate ?? yearsAgo(17),
  }));
  return <DatePicker {...props} {...bounds} />;
}
