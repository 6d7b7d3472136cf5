import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import type { AllRoutes } from '@/platform/constants/routeParams';

/** Fails as a backend would, to show the error pages. */
function Failure() {
  const { params } = useRoute<RouteProp<AllRoutes, 'Dev error'>>();
  const code = params?.statusCode;
  if (!code) return <View />;
  throw new CombinedGraphQLErrors({ errors: [{ message: `dev error - ${code}`, extensions: { code: String(code) } }] });
}

export const DevErrorScreen = withError(Failure);
