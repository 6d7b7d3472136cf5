/*
 * Draws one row of a timeline: a dot and a line on the left, and the image, year and description
 * on the right. Rows are stacked without knowing each other; isLast alone tells a row whether its
 * line must leave room for a following dot. Children come below the description, which is where
 * Timeline puts its link.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { TextBlock } from '@/platform/components/paragraphs/TextBlock';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/**
 * Apart from the id, each part may be missing. The id is the React key in Timeline and ends up in
 * the test ids of the row, so it must be unique within a timeline.
 */
export type TimelineItem = {
  id: string | number;
  year?: string | null;
  description?: string | null;
  image?: { url?: string | null } | null;
};

type Props = { entry: TimelineItem; isLast: boolean; themed: Themed; children?: ReactNode; testID?: string };

/**
 * Overrides from the platform configuration, placed after the local styles so that they win.
 */
const look = platformConfigStore.platformStyles.timeline ?? {};

/** A year beside its stretch of the line */
export function TimelineEntry({ entry: { id, year, description, image }, isLast, themed, children, testID }: Props) {
  return (
    <View style={[styles.row, look.periodContainer]} testID={testID && `${testID}-timeline-block-${id}`}>
      <View style={[styles.indicator, look.indicator]}>
        <View style={[styles.dot, look.dot]} />
        <View style={[styles.line, !isLast && styles.broken]} />
      </View>
      <View style={styles.content}>
        {image?.url && (
          <Image uri={image.url} style={[styles.image, look.image as ImageStyle]} testID={testID && `${testID}-timeline-image-${id}`} />
        )}
        <Text type="heading-s" style={look.year}>
          {year}
        </Text>
        {description ? (
          <TextBlock isTimeline themed={themed} containerStyle={look.description} testID={testID && `${testID}-timeline-description-${id}`}>
            {description}
          </TextBlock>
        ) : null}
        {children}
      </View>
    </View>
  );
}

/**
 * The indicator column stretches to the height of the content, and flex makes the line fill what
 * the dot leaves. The line starts 8 points below its dot, and broken ends it 8 points above the
 * next one, so the gaps match.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  indicator: { alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primaryBlack },
  line: { flex: 1, width: 2, marginTop: 8, backgroundColor: colors.primaryBlack },
  broken: { marginBottom: 8 },
  content: { flex: 1 },
  image: { width: '100%', height: screenSized({ tablet: 310, default: 151 }), resizeMode: 'cover' },
});
