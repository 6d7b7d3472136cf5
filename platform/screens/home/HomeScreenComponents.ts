import { HeroBanner } from './hero/HeroBanner';
import { HomeScreenWrapper } from './HomeScreenWrapper';
import { AdditionalContent } from './sections/AdditionalContent';
import { MyBrandsSection } from './sections/MyBrandsSection';
import { MyLessonsSection } from './sections/MyLessonsSection';
import { ProductsSection } from './sections/ProductsSection';
import { TrendsSection } from './sections/TrendsSection';
import { VideosSection } from './sections/VideosSection';
import { SocialSection } from './social/SocialSection';
import { TrapdoorBackground } from './trapdoors/TrapdoorBackground';
import { TrapdoorsSection } from './trapdoors/TrapdoorsSection';
import { WelcomeBanner } from './welcome/WelcomeBanner';
import { UserPopup } from './workplace/UserPopup';

/** What a build puts its home screen together from */
export const HomeScreenComponents = {
  ScreenWrapper: HomeScreenWrapper,
  HeroBanner,
  WelcomeBanner,
  MyLessonsSection,
  MyBrandsSection,
  TrendsSection,
  VideosSection,
  SocialSection,
  ProductsSection,
  TrapdoorsSection,
  UserPopup,
  AdditionalContent,
  TrapdoorBackground,
};
