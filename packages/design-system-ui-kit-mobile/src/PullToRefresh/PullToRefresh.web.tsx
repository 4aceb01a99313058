import { Foundation } from '@frontend/design-system-core';
import { type TouchEvent, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '../LoadingSpinner';
import { useNavBarHeightContext } from '../NavBar';

/** How far the list has to come down; it follows half of the finger's way. */
const THRESHOLD = 56;
const RESISTANCE = 2;

const FILL = { display: 'flex', flex: 1, flexDirection: 'column', minHeight: 0 } as const;

/** Browsers have no such control. The list hands itself in as the child. */
export function PullToRefresh({ refreshing, onRefresh, children }: RefreshControlProps) {
  const { navBarHeight } = useNavBarHeightContext();
  const start = useRef<{ x: number; y: number }>(undefined);
  const [distance, setDistance] = useState(0);
  // On a busy page the finger lifts before its last move has been rendered.
  const isFarEnough = useRef(false);
  const offset = refreshing ? THRESHOLD : distance;

  function begin({ touches, currentTarget }: TouchEvent) {
    const touch = touches[0];
    const isAtTop = currentTarget.firstElementChild?.scrollTop === 0;
    start.current = touch && isAtTop ? { x: touch.clientX, y: touch.clientY } : undefined;
  }

  function follow({ touches }: TouchEvent) {
    const touch = touches[0];
    if (!touch || !start.current) return;
    const down = touch.clientY - start.current.y;
    // A sideways move scrubs the chart, and an upward one scrolls.
    if (Math.abs(touch.clientX - start.current.x) > Math.max(down, 8) || down < -8) return cancel();
    isFarEnough.current = down / RESISTANCE >= THRESHOLD;
    setDistance(Math.min(Math.max(down, 0) / RESISTANCE, THRESHOLD));
  }

  function cancel() {
    start.current = undefined;
    isFarEnough.current = false;
    setDistance(0);
  }

  function release() {
    if (isFarEnough.current && !refreshing) onRefresh?.();
    cancel();
  }

  const transition = distance === 0 ? 'transform 200ms ease-out' : undefined;
  return (
    <View style={styles.frame}>
      {offset > 0 && (
        <View style={[styles.spinner, { top: navBarHeight, opacity: offset / THRESHOLD }]}>
          <LoadingSpinner tone="neutral" size="md" />
        </View>
      )}
      <div
        onTouchStart={begin}
        onTouchMove={follow}
        onTouchEnd={release}
        onTouchCancel={cancel}
        style={{ ...FILL, transition, transform: `translateY(${offset}px)` }}
      >
        {children}
      </div>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  spinner: { position: 'absolute', alignSelf: 'center', marginTop: Foundation.spacing[5] },
});
