import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { localeFullDate } from '@/platform/utils/dates/format';
import { type Article, ArticleDetailsTestID as testID, useArticleContext } from './ArticleContext';

const { platformFonts, platformStyles, applicationType } = platformConfigStore;
const fonts = platformFonts['article-details']['article-info'];
const look = platformStyles['article-details']['article-info'];

/** Whose article it is, what it is called, and when it came out */
export function ArticleInfo({ article }: { article: Article }) {
  const { isRetailOperations } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.ARTICLE_DETAILS>>().params;
  const { headingContent, headerBrandText, headerText } = useArticleContext().themed?.colors ?? {};
  const { name, subtitle, created, duration, brand } = article;
  const showsBrand = (!applicationType.isMonobrand || applicationType.isZaqBrand) && !isRetailOperations && brand?.name;
  return (
    <View style={[styles.block, { backgroundColor: headingContent }, look?.headingContent]}>
      {showsBrand && (
        <Text type="body-small-bold" colorValue={headerBrandText} style={styles.brand} testID={`${testID}-brand-text`}>
          {brand.name}
        </Text>
      )}
      <Text
        type={fonts.title}
        colorValue={headerBrandText}
        accessibilityRole="header"
        style={[styles.title, look?.title]}
        testID={`${testID}-title`}
      >
        {name}
      </Text>
      {!!subtitle && (
        <Text type="body" colorValue={headerText} style={[styles.subtitle, look?.subtitle]} testID={`${testID}-subtitle`}>
          {subtitle}
        </Text>
      )}
      {!!(created || duration) && (
        <View style={[styles.times, look?.durationContainer]}>
          {!!created && (
            <Text type={fonts.created} colorValue={headerBrandText} testID={`${testID}-date`}>
              {localeFullDate(new Date(created * 1000))}
            </Text>
          )}
          {!!duration && (
            <View style={[styles.duration, !!created && styles.afterDate]}>
              <Icon.ColorSVG name="Clock" style={{ stroke: headerBrandText }} />
              <Text type={fonts.duration} colorValue={headerBrandText} testID={`${testID}-duration`}>
                {duration}
              </Text>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: 24 },
  brand: { marginBottom: 8, textAlign: 'center' },
  title: { marginBottom: 16, textAlign: 'center' },
  subtitle: { marginBottom: 24, textAlign: 'center' },
  times: { flexDirection: 'row', alignItems: 'center', marginBottom: 48 },
  duration: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  afterDate: { marginStart: 26 },
});
