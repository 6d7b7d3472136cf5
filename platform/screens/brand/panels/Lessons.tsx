import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { BrandLandingQuery } from '@/platform/api/operations';
import { CardGrid, GRID_SIDE } from '@/platform/components/cards/CardGrid';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { brandsRoutes } from '@/platform/constants/routes';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { PanelFrame } from './PanelFrame';

type Props = { brand: Brand; lessons?: BrandLandingQuery['lessons']; themed: Themed; onRetry: () => unknown; testID: string };

export function Lessons({ brand, lessons, themed, onRetry, testID }: Props) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  return (
    <PanelFrame
      title={f('pages.brand.sections.navigationTabs.title.courses.intro')}
      onRetry={lessons === undefined ? onRetry : undefined}
      button={{
        label: f('pages.brand.sections.lessons.explore.lessons'),
        analyticsID: 'lessons-explore',
        onPress: () => navigation.navigate(brandsRoutes.LESSONS_LIST, { brandId: brand.id }),
      }}
      testID={testID}
    >
      <View style={{ paddingHorizontal: GRID_SIDE }}>
        <CardGrid items={lessons?.items ?? []} cardType="secondary" brand={brand} themed={themed} testID={testID} />
      </View>
    </PanelFrame>
  );
}
