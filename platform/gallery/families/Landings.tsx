import { Bundle, PageType } from '@/platform/api/generated/schema';
import { CustomLanding } from '@/platform/components/custom-landing/CustomLanding';
import { LandingVideoTabsWrapper } from '@/platform/components/landing/LandingVideoTabsWrapper';
import { backendWith } from '@/platform/gallery/backendWith';
import { items, picture } from '@/platform/gallery/sampleContent';
import { Screen } from '@/platform/gallery/Screen';
import { LandingScreen } from '@/platform/screens/landing/LandingScreen';
import { MyLibraryLandingScreen } from '@/platform/screens/library/MyLibraryLandingScreen';

const kind = (id: string, name: string) => ({
  ...{ __typename: 'FacetItem', id, uuid: id, name, sourceName: name },
  ...{ translationKey: null, count: 2, active: false, children: null },
});
const category = (id: string, name: string) => ({
  ...kind(id, name),
  __typename: 'Taxonomy',
  description: 'Chosen at the counter, loved at home',
});
const answerOf = (facets: object) => ({ nextPage: { __typename: 'ContentPage', facets: [facets], meta: null } });
const videos = [items.video, { ...items.video, id: 'second', name: 'Liner without a tremor' }];

const hero = (pageType: PageType) => {
  const { url } = picture('scenes/vanity-mirror.jpg');
  return { pageType, backgrounds: { desktop: url, tablet: url, mobile: url }, settings: { brightness: 'Light' } };
};

const answers: Partial<Record<string, object>> = {
  HeroImages: {
    heroImages: { items: [PageType.LibraryLanding, PageType.VideoLanding, PageType.ProductLanding].map(hero), meta: { total: 3 } },
  },
  ProductsCategories: { productsCategories: { items: [category('1', 'Makeup'), category('2', 'Skincare')] } },
  PageProducts: { nextPage: { items: [items.product, { ...items.product, id: 'second' }], facets: [], meta: null } },
  FacetsLessons: answerOf({ field: 'lessonCategory', label: null, items: [kind('1', 'Artistry')] }),
  FacetsBookmarks: answerOf({ field: 'bundle', label: null, items: [kind(Bundle.Article, 'Articles'), kind(Bundle.Video, 'Videos')] }),
  PageBookmarks: { nextPage: { items: [items.long, items.bare], facets: [], meta: null } },
  FacetsBlogs: answerOf({ field: 'videoCategory', label: null, items: [kind('1', 'How to'), kind('2', 'Looks')] }),
  CategoryVideos: { blogBFF: { items: videos, meta: { total: 2 } } },
};
const backend = backendWith(answers);

const paragraph = (id: string, title: string, link: string | null) => ({
  ...{ id, title, link, bundle: null, description: null, image: null },
  content: [items.course, items.started, items.unseen] as never,
});

/** Entrances that only other builds lead to */
export const Landings = () => (
  <>
    <Screen name="MyLibraryLandingScreen" backend={backend}>
      <MyLibraryLandingScreen />
    </Screen>
    <Screen name="LandingVideoTabsWrapper" backend={backend}>
      <LandingVideoTabsWrapper pageType={PageType.VideoLanding} testID="videos" />
    </Screen>
    <Screen name="LandingScreen of products" params={{ pageType: PageType.ProductLanding }} backend={backend}>
      <LandingScreen />
    </Screen>
    <Screen name="CustomLanding" backend={backend}>
      <CustomLanding
        pageType="LessonLanding"
        data={{ paragraphs: [paragraph('1', 'For your first week', '/lessons'), paragraph('2', 'By heart', null)] }}
      />
    </Screen>
  </>
);
