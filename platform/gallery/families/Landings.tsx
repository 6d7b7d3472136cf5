import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { of } from 'rxjs';
import { Bundle, PageType } from '@/platform/api/generated/schema';
import { LandingVideoTabsWrapper } from '@/platform/components/landing/LandingVideoTabsWrapper';
import { items, picture } from '@/platform/gallery/sampleContent';
import { Screen } from '@/platform/gallery/Screen';
import { MyLibraryLandingScreen } from '@/platform/screens/library/MyLibraryLandingScreen';

const kind = (id: string, name: string) => ({
  ...{ __typename: 'FacetItem', id, uuid: id, name, sourceName: name },
  ...{ translationKey: null, count: 2, active: false, children: null },
});
const answerOf = (facets: object) => ({ nextPage: { __typename: 'ContentPage', facets: [facets], meta: null } });
const videos = [items.video, { ...items.video, id: 'second', name: 'Liner without a tremor' }];

const hero = (pageType: PageType) => {
  const { url } = picture('scenes/vanity-mirror.jpg');
  return { pageType, backgrounds: { desktop: url, tablet: url, mobile: url }, settings: { brightness: 'Light' } };
};

const answers: Partial<Record<string, object>> = {
  HeroImages: { heroImages: { items: [hero(PageType.LibraryLanding), hero(PageType.VideoLanding)], meta: { total: 2 } } },
  FacetsBookmarks: answerOf({ field: 'bundle', label: null, items: [kind(Bundle.Article, 'Articles'), kind(Bundle.Video, 'Videos')] }),
  PageBookmarks: { nextPage: { items: [items.long, items.bare], facets: [], meta: null } },
  FacetsBlogs: answerOf({ field: 'videoCategory', label: null, items: [kind('1', 'How to'), kind('2', 'Looks')] }),
  CategoryVideos: { blogBFF: { items: videos, meta: { total: 2 } } },
};
const backend = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ operationName }) => of({ data: answers[operationName ?? ''] ?? {} })),
});

/** Entrances that only other builds lead to */
export const Landings = () => (
  <>
    <Screen name="MyLibraryLandingScreen" backend={backend}>
      <MyLibraryLandingScreen />
    </Screen>
    <Screen name="LandingVideoTabsWrapper" backend={backend}>
      <LandingVideoTabsWrapper testID="videos" />
    </Screen>
  </>
);
