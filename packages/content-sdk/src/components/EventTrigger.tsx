import { useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { EventTriggerProps } from './CmsComponent';

const CHECK_INTERVAL_MS = 500;

/** What is not drawn, such as the screen of another tab, lies at the origin and has no width. */
function isInWindow(left: number, top: number, width: number): boolean {
  const window = Dimensions.get('window');
  return width > 0 && top >= 0 && top < window.height && left + width > 0 && left < window.width;
}

/** An invisible mark at the top of the content. Nothing tells of scrolling, so it looks for itself. */
export function EventTrigger({ onLoad, onView }: Omit<EventTriggerProps, '_key'>) {
  const mark = useRef<View>(null);
  const reportLoad = useEffectEvent(onLoad);
  const reportView = useEffectEvent(onView);

  useEffect(() => {
    reportLoad();
    let isWaiting = true;
    const stop = () => {
      isWaiting = false;
      clearInterval(timer);
    };
    const timer = setInterval(() => {
      mark.current?.measureInWindow((left, top, width) => {
        if (!isWaiting || !isInWindow(left, top, width)) return;
        stop();
        reportView();
      });
    }, CHECK_INTERVAL_MS);
    return stop;
  }, []);

  // Android would leave a view without content out of the layout, and it could not be measured.
  return <View ref={mark} collapsable={false} style={styles.mark} />;
}

// Out of the flow, or it would open a gap above the content.
const styles = StyleSheet.create({ mark: { position: 'absolute', top: 0, left: 0, right: 0 } });
