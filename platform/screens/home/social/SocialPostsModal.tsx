import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { SocialPostModal } from './SocialPostModal';

/** The screen of a brand's posts, for builds that show the strip of them */
export function SocialPostsModal() {
  const { params } = useRoute<RouteProp<AllRoutes, 'Social Posts Modal'>>();
  const navigation = useNavigation();
  return <SocialPostModal {...params} onClose={() => navigation.goBack()} testID="social-posts" />;
}
