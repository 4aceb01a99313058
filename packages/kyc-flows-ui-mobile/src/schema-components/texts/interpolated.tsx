/*
 * Fills a translated text with the live parts that its tags ask for: links, dates, words with an
 * explanation, and emphasis. InterpolatedTrans hands Trans one element for each tag name, and the
 * text inside a tag reaches that element as its children. Values come from the context through
 * toTextValues, which lets only strings and numbers pass. Links and explained words wrap their
 * press handlers in alone, so the press goes no further than the tag.
 */
import type { TextType, Tone } from '@frontend/design-system-core';
import { showAlert, Text } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import { parseISO } from 'date-fns/parseISO';
import { Children, type ReactElement, type ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useOpenPanel } from '../../navigation';
import { useOpenLink } from '../actions/links';
import { toTextValues } from './textKeys';
import { translationDelegator } from './translationDelegator';

interface TagProps {
  children?: ReactNode;
  type?: TextType;
}

/** A tag may stand in the label of a tick box, which must not take the press too. */
const alone = (press: () => void) => (event?: GestureResponderEvent) => {
  // The event is optional, so the action still runs when the handler is called without one.
  event?.stopPropagation();
  press();
};

/** `<Link href="…">` takes what a link button takes; without `href` it opens the terms. */
export function InterpolatedLink({ type, href = 'terms', children }: TagProps & { href?: string }) {
  const openLink = useOpenLink();
  return (
    <Text accessibilityRole="link" onPress={alone(() => openLink(href))} tone="brand" type={type}>
      {children}
    </Text>
  );
}

type DateStyle = Intl.DateTimeFormatOptions['dateStyle'];

/**
 * Throws a RangeError for text that parseISO can't read, and InterpolatedDate relies on that. A
 * date without a time is read as local midnight, so the day doesn't slip back by one west of UTC,
 * as it would with the Date constructor.
 */
export const formatIsoDate = (date: string, language: string, dateStyle: DateStyle = 'long') =>
  new Intl.DateTimeFormat(language, { dateStyle }).format(parseISO(date));

export function InterpolatedDate({ children, dateStyle }: TagProps & { dateStyle?: DateStyle }) {
  const { language } = loadedTexts.useTranslation();
  // Only the first child is read. toArray leaves out null, undefined and booleans, so a tag with
  // nothing in it draws nothing.
  const [date] = Children.toArray(children);
  if (date === undefined) return null;
  try {
    return formatIsoDate(String(date), language, dateStyle);
  } catch (error) {
    getLogger('onboarding-interpolated-date').error('Unable to parse date for InterpolatedDate', {
      error,
    });
    // The date shows as it was written, so one bad value costs its formatting and not the whole
    // text.
    return children;
  }
}

/** For a paper that is signed now. */
function InterpolatedToday() {
  const { language } = loadedTexts.useTranslation();
  return new Intl.DateTimeFormat(language, { dateStyle: 'long' }).format(useNow('day'));
}

interface InfoProps extends TagProps {
  tone?: Tone;
  as?: string;
  headerKey?: string;
  descriptionKey?: string;
}

export function InterpolatedInfo(props: InfoProps) {
  const { children, tone = 'neutral', type = 'body1', as, headerKey, descriptionKey } = props;
  const openPanel = useOpenPanel();
  function explain() {
    // Both keys are needed; if either is missing, the press does nothing.
    if (!headerKey || !descriptionKey) return;
    const { getValue } = translationDelegator;
    // An alert takes finished texts, so the keys are translated here, and a key without a text
    // shows as itself. The panel is given the keys.
    if (as === 'alert') showAlert({ title: getValue(headerKey), body: getValue(descriptionKey) });
    else openPanel('InfoPanel', { headerKey, descriptionKey });
  }
  return (
    <Text onPress={alone(explain)} textDecorationLine="underline" tone={tone} type={type}>
      {children}
    </Text>
  );
}

interface InterpolatedTransProps extends TagProps {
  i18nKey: string;
  context?: object;
  /** Over the usual ones. */
  tags?: Record<string, ReactElement>;
}

export function InterpolatedTrans({ i18nKey, context, type, tags }: InterpolatedTransProps) {
  // What is no key comes back as it stands, with no tags or values worked in.
  if (!loadedTexts.exists(i18nKey)) return i18nKey;
  // Only body1 pairs with label1. Every other type, and a missing one, gets label2.
  const boldType = type === 'body1' ? 'label1' : 'label2';
  return (
    <loadedTexts.Trans
      components={{
        Link: <InterpolatedLink type={type} />,
        Date: <InterpolatedDate />,
        Today: <InterpolatedToday />,
        Info: <InterpolatedInfo type={type} />,
        strong: <Text tone="primary" type={boldType} />,
        strongNeutral: <Text tone="neutral" type={boldType} />,
        Positive: <Text tone="positive" type={type ?? 'body1'} />,
        ...tags,
      }}
      i18nKey={i18nKey}
      values={toTextValues(context)}
    />
  );
}
