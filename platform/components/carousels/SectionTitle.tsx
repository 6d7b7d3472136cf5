import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { LinkAE } from '@/platform/components/elementary/Link';
import { ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';

export type SectionTitleProps = {
  title?: string | null;
  /** Look of the title: a centred heading, or a label in capitals with a link beside it */
  titleType?: 'headings' | 'all-caps';
  showViewAll?: boolean;
  /** Whether the link works also without internet */
  alwaysEnableViewAll?: boolean;
  withArrow?: boolean;
  onViewAllPress?: () => void;
  invertedColors?: boolean;
  testID?: string;
};

const look = platformConfigStore.platformStyles['section-card-swiper'];
const fonts = platformConfigStore.platformFonts['section-card-swiper'];
const isUnderlined = platformConfigStore.platformConstants.elementary.viewAllLink?.underline !== false;

export function SectionTitle({
  title,
  titleType = 'headings',
  showViewAll = false,
  alwaysEnableViewAll = false,
  withArrow = false,
  onViewAllPress,
  invertedColors,
  testID = '',
}: SectionTitleProps) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const isLabel = titleType === 'all-caps';
  const text = (
    <Text
      type={isLabel ? fonts.titleAllCaps.text : fonts.titleHeadings.text}
      accessibilityRole="header"
      style={[isLabel ? look?.titleAllCaps : [styles.heading, look?.titleHeading], invertedColors && look?.invertedTitle]}
      testID={`${testID}-title`}
    >
      {title}
    </Text>
  );
  if (!isLabel) return text;
  return (
    <View style={[styles.row, look?.titleAllCapsRow]}>
      {text}
      {showViewAll && (
        <View style={styles.viewAll}>
          <LinkAE
            label={f('common.lists.viewAll')}
            accessibilityLabel={`${f('common.lists.viewAll')}, ${title}`}
            fontType={fonts.viewAllLink}
            type="primary"
            color="primaryBlack"
            hideTextDecorationLine={!isUnderlined}
            textStyle={look?.viewAllLink}
            disabled={!isInternetReachable && !alwaysEnableViewAll}
            onPress={onViewAllPress}
            analyticsID="section-card-swiper-all"
            testID={`${testID}-view-all-link`}
          />
          {withArrow && (
            <ScaleRTLElement>
              <Icon.ColorSVG name="ArrowRight" testID={`${testID}-arrow`} />
            </ScaleRTLElement>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    rowGap: 8,
    marginBottom: 24,
    paddingHorizontal: screenSized({ tablet: 48, default: 24 }),
  },
  heading: { textAlign: 'center', marginBottom: 40, paddingHorizontal: 24 },
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
