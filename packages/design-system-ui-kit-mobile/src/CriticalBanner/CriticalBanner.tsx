import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { Layout, type LayoutProps } from '../Layout';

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
  onMount?: () => void;
}

const useNothing = () => undefined;

function useEntry(
  useApplies: () => boolean,
  Banner?: ComponentType,
  useOnMount: () => CriticalBannerEntry['onMount'] = useNothing,
): CriticalBannerEntry {
  'use no memo'; // The compiler can't know that the hooks handed in never change.
  return { applies: useApplies(), Banner, onMount: useOnMount() };
}

/** Gives a hook, and so is called once, outside any component. */
export function createCriticalBannerHook(
  options: GuardOptions | BannerOptions,
): () => CriticalBannerEntry {
  if ('useShouldGuard' in options) return useEntry.bind(null, options.useShouldGuard);
  const { useShouldRenderBanner, BannerComponent, useOnMountCallback } = options;
  return useEntry.bind(null, useShouldRenderBanner, BannerComponent, useOnMountCallback);
}

interface CriticalBannerProps extends Omit<LayoutProps, 'children'> {
  /** The most urgent first. */
  banners: readonly CriticalBannerEntry[];
}

/** A slot for one banner at most. */
export function CriticalBanner({ banners, ...layout }: CriticalBannerProps) {
  const { Banner, onMount } = banners.find(({ applies }) => applies) ?? {};
  const onShown = useEffectEvent(() => onMount?.());
  useEffect(() => {
    if (Banner) onShown();
  }, [Banner]);
  if (!Banner) return null;
  return (
    <Layout {...layout}>
      <Banner />
    </Layout>
  );
}
