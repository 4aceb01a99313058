/*
 * Draws a row of dots, one for each page, and colours the one whose index equals `page`. The
 * colours and the dot's shape come from `usePaginationStyle`, which can also be used without the
 * component. To assistive technology the whole row is one image with one translated label.
 */
import { consumerVariables, Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import Animated from 'react-native-reanimated';
import { Layout } from '../Layout';
import { useTranslation } from '../texts';

export function usePaginationStyle() {
  const { backgroundColor } = consumerVariables.pagination[useIsDarkTheme() ? 'dark' : 'light'];
  const side = Foundation.spacing[3];
  return {
    style: { width: side, height: side, borderRadius: Foundation.spacing[2] },
    backgroundColor: {
      active: backgroundColor['dot-active'],
      inactive: backgroundColor['dot-inactive'],
    },
  };
}

/**
 * Works on the dots because each is keyed by its index: a page change recolours the same views
 * instead of mounting new ones.
 */
const transition = { transitionProperty: 'backgroundColor', transitionDuration: 200 } as const;

/** One dot for each page. They only tell where the row is: they are too small to be pressed. */
export function Pagination({ count, page }: { count: number; page: number }) {
  const { t } = useTranslation();
  const { style, backgroundColor } = usePaginationStyle();
  // `page` counts from 0, so page 0 of 3 is read out with "1" and "3".
  const label = t('designSystem.page', { page: `${page + 1}`, count: `${count}` });
  const pages = Array.from({ length: count }, (_, index) => index);
  return (
    <Layout
      accessible
      horizontal
      aria-label={label}
      gap={3}
      justify="center"
      role="img"
      spacingTop={4}
    >
      {pages.map((dot) => (
        <Animated.View
          key={dot}
          style={[
            style,
            transition,
            { backgroundColor: backgroundColor[dot === page ? 'active' : 'inactive'] },
          ]}
        />
      ))}
    </Layout>
  );
}
