/*
 * Hands the story, its loading flag and the root test ID down to the blocks of the page. Outside a
 * provider, readers get no data and a loading flag of false.
 */
import { createContext, type ReactNode, use } from 'react';
import type { OurStoryQuery } from '@/platform/api/operations';

export const rootTestID = 'our-story';

type Story = { data?: OurStoryQuery['ourStory']; loading: boolean };

const OurStoryContext = createContext<Story & { rootTestID: string }>({ loading: false, rootTestID });

export const OurStoryContextProvider = ({ data, loading, children }: Story & { children: ReactNode }) => (
  <OurStoryContext value={{ data, loading, rootTestID }}>{children}</OurStoryContext>
);

export const useOurStoryContext = () => use(OurStoryContext);
