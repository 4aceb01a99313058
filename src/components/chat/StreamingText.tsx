import { memo, startTransition, useEffect, useRef, useState } from 'react';
import remend from 'remend';
import { Markdown, type MarkdownProps } from '../markdown';

const REDRAW_MS = 48;

const COMPLETION = {
  bold: true,
  italic: true,
  boldItalic: true,
  strikethrough: true,
  links: true,
  linkMode: 'text-only',
  images: true,
  inlineCode: true,
  setextHeadings: true,
  katex: false,
} as const;

/** Follows a text that grows, but draws it only so often. A text that is complete shows at once. */
function useThrottledText(text: string, isStreaming: boolean): string {
  const [shown, setShown] = useState(text);
  const latest = useRef(text);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    latest.current = text;
    if (!isStreaming) {
      clearTimeout(timer.current);
      timer.current = undefined;
      setShown(text);
    } else if (timer.current === undefined) {
      timer.current = setTimeout(() => {
        timer.current = undefined;
        startTransition(() => setShown(latest.current));
      }, REDRAW_MS);
    }
  }, [text, isStreaming]);

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    },
    [],
  );

  return isStreaming ? shown : text;
}

export interface StreamingTextProps
  extends Pick<MarkdownProps, 'onLinkPress' | 'selectable' | 'rules'> {
  /** All that has arrived. */
  markdown: string;
  isStreaming?: boolean;
  markdownStyle?: MarkdownProps['style'];
}

/** Markdown while it arrives: what is still open at its end is drawn as if it were closed. */
export const StreamingText = memo(function StreamingText({
  markdown,
  isStreaming = false,
  markdownStyle,
  ...look
}: StreamingTextProps) {
  const shown = useThrottledText(markdown, isStreaming);
  return (
    <Markdown {...look} style={markdownStyle}>
      {remend(shown, COMPLETION)}
    </Markdown>
  );
});
