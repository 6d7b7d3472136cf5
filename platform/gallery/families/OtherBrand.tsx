/*
 * Arranges the product, lesson and profile parts in other orders than one fixed layout and shows
 * each arrangement in its own Screen. Every Screen gets the same backend, built once at load from
 * the sample objects below, and the product and lesson screens also get route params. The product
 * and lesson pages pair a ScrollPage with a content wrapper through useScrollPageHandlersRef,
 * while the profile pages rely on their own wrappers. The components read product and lesson
 * before those constants appear in the text, which works because their bodies run at render, after
 * the module has loaded.
 */
import { Bundle } from '@/platform/api/generated/schema';
import { backendWith } from '@/platform/gallery/backendWith';
import { items, picture } from '@/platform/gallery/sampleContent';
import { Screen } from '@/platform/gallery/Screen';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { useScrollPageHandlersRef } from '@/platform/components/page/useScrollPageHandlersRef';
import { LessonComponents } from '@/platform/screens/lesson/LessonComponents';
import { LessonScreenWrapper } from '@/platform/screens/lesson/LessonScreenWrapper';
import { ProductComponents as Product } from '@/platform/screens/product/ProductComponents';
import { ProductScreenWrapper } from '@/platform/screens/product/ProductScreenWrapper';
import { CurrentUserProfileContextProvider } from '@/platform/screens/profile/CurrentUserProfileContextProvider';
import { FormWrap } from '@/platform/screens/profile/FormWrap';
import { Header } from '@/platform/screens/profile/Header';
import { ProfileScreenComponents as Profile } from '@/platform/screens/profile/ProfileScreenComponents';
import { ProfileScreenWrapper } from '@/platform/screens/profile/ProfileScreenWrapper';
import { OrientationContextProvider } from '@/platform/utils/responsive/OrientationContext';

/** Has a light header, begins with how to show the product, and has no comments. */
function OtherProductScreen() {
  // The ref and the handlers come from one hook call and belong together: the ref goes to the
  // wrapper that holds the content, the handlers to the ScrollPage around it. Passing only one of
  // them would cut the link between page and content.
  const [content, handlers] = useScrollPageHandlersRef();
  return (
    <ScrollPage
      headerType="content-details-header"
      headerContent={{ id: product.id, bundle: Bundle.Product }}
      headerThemeType="secondary"
      enableRefresh
      testID="other-product"
      {...handlers}
    >
      <ProductScreenWrapper ref={content}>
        <Product.DemoFaq />
        <Product.OrientableSection />
        <Product.RelatedSection />
      </ProductScreenWrapper>
    </ScrollPage>
  );
}

/** Has a light header without a launch button, and ends with what the lesson teaches. */
function OtherLessonScreen() {
  // Takes two handlers by name, where the product page spreads all of them. A handler that the
  // hook gains later would reach that page but not this one until it is passed here too.
  const [content, { onInit, onRefresh }] = useScrollPageHandlersRef();
  return (
    <ScrollPage
      headerType="content-details-header"
      headerContent={{ id: lesson.id, bundle: Bundle.Course }}
      headerThemeType="secondary"
      enableRefresh
      onInit={onInit}
      onRefresh={onRefresh}
      testID="other-lesson"
    >
      <LessonScreenWrapper ref={content}>
        <LessonComponents.LessonMainContent />
      </LessonScreenWrapper>
    </ScrollPage>
  );
}

/** Has the latest badges in a single row before the rank, and a camera on the photo. */
const OtherProfileScreen = () => (
  <ProfileScreenWrapper enableRefresh showCameraIcon footer={<Profile.PhotoDialog />}>
    <Profile.LeaderboardWrapper>
      <Profile.LeaderboardHeader />
    </Profile.LeaderboardWrapper>
    <Profile.LeaderboardSection />
    <Profile.RecentBadgesCommon />
    <Profile.RankSection />
  </ProfileScreenWrapper>
);

/** Shows the picture that somebody chose, and little else. */
const PlainProfileScreen = () => (
  <FormWrap>
    <CurrentUserProfileContextProvider>
      <Header />
      <Profile.AchievementSection />
    </CurrentUserProfileContextProvider>
  </FormWrap>
);

/**
 * The spread comes first, so summary, howToDemo, faq and relatedProducts replace fields of the
 * same name in the sample item. relatedProducts holds the plain sample item and not this object,
 * which keeps the data free of a cycle.
 */
const product = {
  ...items.product,
  summary: { overview: 'A balm that works while you sleep.', gallery: [{ id: '1', image: picture('products/night-balm.jpg') }] },
  howToDemo: { text: 'Warm a little of it between your fingers.', steps: ['Press it on the cheeks.', 'Leave it overnight.'], media: [] },
  faq: [{ question: 'Is it for dry skin?', answer: 'For dry and very dry skin.' }],
  relatedProducts: [items.product],
};

/**
 * One id fills both id and uuid, so the ids within a lesson have to differ for its modules to be
 * told apart.
 */
const module = (id: string, name: string, status: string) => ({ __typename: 'ArticulateFileBFF', id, uuid: id, name, status });

/**
 * The numbers agree with each other: one of the two modules is completed, which makes a progress
 * of 50 and the status InProgress. Change them together. The id is also used for the page header
 * and the route params.
 */
const lesson = {
  __typename: 'LessonDetailsBFF',
  id: '9',
  uuid: '9',
  bundle: Bundle.Course,
  name: 'Finding the right red',
  status: 'InProgress',
  progress: 50,
  description: 'How to choose a lipstick for somebody else.',
  modules: [module('1', 'Warm and cool', 'Completed'), module('2', 'Daylight and lamps', 'NotStarted')],
};

/**
 * The id '7' is the same as userUuid in the leaderboard answer below, so both speak of one person.
 */
const ana = { __typename: 'UserBFF', id: '7', uuid: '7', firstName: 'Ana', lastName: 'Silva', withZAQ: true };
/**
 * The id is written after a fixed zero to form the day, so it must be a single digit: '2' ends in
 * 02, but '10' would end in 010, which is no day.
 */
const badge = (id: string) => ({ id, uuid: id, name: `Badge ${id}`, bundle: Bundle.Badge, achievementDate: `2026-03-0${id}` });

/**
 * The answers are keyed by name, and their inner shapes differ: product and lesson sit under data,
 * the user under currentUser and the badges under nextPage. The badge meta counts 3 in total with
 * a limit of 50 and an offset of 0, so the one page holds them all; raise total when an id is
 * added.
 */
const backend = backendWith({
  ProductDetails: { data: product },
  LessonDetails: { data: lesson },
  CurrentUser: { currentUser: ana },
  LeaderboardSection: {
    leaderboard: {
      __typename: 'Leaderboard',
      user: { __typename: 'LeaderboardUser', position: 3, userUuid: '7', points: 120, totalPoints: 900 },
    },
  },
  PageBadges: { nextPage: { items: ['1', '2', '3'].map(badge), meta: { limit: 50, offset: 0, total: 3 } } },
});

/** The pages of a brand that arranges them in another way */
export const OtherBrand = () => (
  <OrientationContextProvider>
    <Screen name="Product" backend={backend} params={{ productId: 'product' }}>
      <OtherProductScreen />
    </Screen>
    <Screen name="Lesson" backend={backend} params={{ lessonId: lesson.id, bundle: Bundle.Course }}>
      <OtherLessonScreen />
    </Screen>
    <Screen name="Profile" backend={backend}>
      <OtherProfileScreen />
    </Screen>
    <Screen name="Profile in a plain frame" backend={backend}>
      <PlainProfileScreen />
    </Screen>
  </OrientationContextProvider>
);
