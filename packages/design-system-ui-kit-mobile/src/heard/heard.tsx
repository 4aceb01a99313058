import { type Ref, use, useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import { AccessibilityInfo, Text, type TextProps, View, type ViewProps } from 'react-native';
import { HeardAround } from './isHeard';

/** What the platform tells of a mounted element. */
interface MountedNode {
  nodeName: string;
  textContent: string;
  childNodes: ArrayLike<MountedNode>;
}

const textsIn = (node: MountedNode): string[] =>
  node.nodeName === 'RN:Paragraph'
    ? [node.textContent.trim()]
    : Array.from(node.childNodes).flatMap(textsIn);

const SIGN = /^[A-Z]{0,2}\p{Sc}$/u;

function pauseBefore(text: string, last: string | undefined): string {
  if (last === undefined || (SIGN.test(last) && /^\d/.test(text))) return '';
  return SIGN.test(text) ? ' ' : '. ';
}

/** With a pause between them, but none within an amount, whose sign is a text of its own. */
const toWords = (texts: string[]) =>
  texts.map((text, place) => pauseBefore(text, texts[place - 1]) + text).join('');

/** iOS knows no live regions, so what stands in the element is announced. */
function useAnnouncement<Element>(ref: Ref<Element> | undefined) {
  const element = useRef<Element>(null);
  const heard = useRef('');
  useImperativeHandle(ref, () => element.current as Element);
  const announce = useCallback(() => {
    if (!element.current) return;
    const words = toWords(textsIn(element.current as unknown as MountedNode).filter(Boolean));
    if (words === heard.current) return;
    heard.current = words;
    // Behind what is being read out, or the name of the pressed button would cut it off.
    if (words) AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, []);
  const around = use(HeardAround);
  // Texts can change with any render.
  useEffect(around ?? announce);
  return { element, announce: around ?? announce };
}

export function HeardView({ ref, ...props }: ViewProps & { ref?: Ref<View> }) {
  const { element, announce } = useAnnouncement(ref);
  return (
    <HeardAround value={announce}>
      <View {...props} ref={element} />
    </HeardAround>
  );
}

export function HeardText({ ref, ...props }: TextProps & { ref?: Ref<Text> }) {
  return <Text {...props} ref={useAnnouncement(ref).element} />;
}
