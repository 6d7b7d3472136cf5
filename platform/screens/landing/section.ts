import type { LandingItem, LandingViewMode } from '@/platform/components/landing/landings';

/** What the section of a category is given */
export type SectionProps = { category: LandingItem; title: string; viewMode: LandingViewMode; isLast: boolean; testID: string };
