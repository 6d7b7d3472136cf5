import { withError } from '@/platform/components/errors/ErrorBoundary';
import { RtlRestartDialog } from '@/platform/components/language/RtlRestartDialog';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { useScrollPageHandlersRef } from '@/platform/components/page/useScrollPageHandlersRef';
import { colors } from '@/platform/config/assets';
import { BrandUUID } from '@/platform/constants/brands';
import { HomeScreenComponents as Home } from '@/platform/screens/home/HomeScreenComponents';
import { HomeScreenWrapper } from '@/platform/screens/home/HomeScreenWrapper';
import type { HomeSections } from '@/platform/screens/home/useHomePage';

/** What the backend is asked for: the data of the sections on the page */
const sections: HomeSections = {
  fetchBrands: true,
  fetchLessonsInProgress: true,
  fetchBlog: true,
  fetchProducts: false,
  fetchVideos: false,
  fetchBrand: false,
  fetchSocialMedia: false,
  // Only meant where `fetchBrand` or `fetchSocialMedia` is on.
  brandId: BrandUUID.UlvoZevuriv,
};

/** What is new, the user's courses and brands, the news, and large tiles that lead to other places */
function HomePage() {
  const [content, handlers] = useScrollPageHandlersRef();
  return (
    <ScrollPage
      headerType="home-header"
      headerThemeType="primary"
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      testID="home-screen"
      {...handlers}
    >
      <HomeScreenWrapper ref={content} sections={sections}>
        <Home.HeroBanner />
        <Home.WelcomeBanner />
        <Home.MyLessonsSection />
        <Home.MyBrandsSection />
        <Home.TrendsSection />
        <Home.TrapdoorsSection BackgroundComponent={Home.TrapdoorBackground} limit={3} useFixedSizeImages />
      </HomeScreenWrapper>
      <RtlRestartDialog testID="home-screen" />
    </ScrollPage>
  );
}

export const HomeScreen = withError(HomePage);
