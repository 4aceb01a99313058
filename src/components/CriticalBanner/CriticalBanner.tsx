import { Layout, type LayoutProps } from '@frontend/design-system-ui-kit-mobile';
import { type ComponentType, useEffect, useEffectEvent } from 'react';

interface GuardOptions {
  useShouldGuard: () => boolean;
}

interface BannerOptions {
  useShouldRenderBanner: () => boolean;
  BannerComponent: ComponentType;
  /** Gives what runs each time the banner comes into the slot. */
  useOnMountCallback?: () => () => void;
}

/** A guard has no `Banner`: while it applies, it keeps the slot empty. */
export interface CriticalBannerEntry {
  applies: boolean;
  Banner?: ComponentType;
}

const useNothing = () => () => undefined;

function withOnMount({ BannerComponent, useOnMountCallback = useNothing }: BannerOptions) {
  return function Banner() {
    'use no memo'; // The hook comes from the closure, which the compiler can't follow.
    const onMount = useEffectEvent(useOnMountCallback());
    useEffect(() => onMount(), []);
    return <BannerComponent />;
  };
}

export function createCriticalBannerHook(
  options: GuardOptions | BannerOptions,
): () => CriticalBannerEntry {
  const isGuard = 'useShouldGuard' in options;
  const useApplies = isGuard ? options.useShouldGuard : options.useShouldRenderBanner;
  const Banner = isGuard ? undefined : withOnMount(options);
  return function useCriticalBannerEntry() {
    'use no memo';
    return { applies: useApplies(), Banner };
  };
}

interface CriticalBannerProps extends Omit<LayoutProps, 'children'> {
  /** The most urgent first. */
  banners: readonly CriticalBannerEntry[];
}

/** A slot for one banner at most. */
export function CriticalBanner({ banners, ...layout }: CriticalBannerProps) {
  const Banner = banners.find(({ applies }) => applies)?.Banner;
  if (!Banner) return null;
  return (
    <Layout {...layout}>
      <Banner />
    </Layout>
  );
}
