interface ExploreClick {
  /** The title of the section, and the editors' addition to it. */
  displayedIn: string;
  displayedInMeta?: string;
  elementId: string;
  tab: string;
}

declare global {
  interface AnalyticsEvents {
    exploreAssetClicked: ExploreClick & { asset: string; assetClass: string };
    exploreButtonClicked: ExploreClick;
    exploreCtaClicked: {
      displayedIn: string;
      title: string;
      tab: string;
      cardId?: string;
      ctaPosition: string;
      link: string;
    };
  }
}

export {};
