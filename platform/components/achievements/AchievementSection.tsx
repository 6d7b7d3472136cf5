/*
 * Lays out a titled row of achievements that scrolls sideways, joined by dashed lines. The order
 * of the data decides the look: the first is drawn big, and each later one is small with a line
 * before it. With no data the title and separator still appear above an empty row.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DashedLine } from '@/platform/components/elementary/DashedLine';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { Achievement } from './Achievement';
import type { Achievement as AchievementItem } from '@/platform/constants/routeParams';

type Props = { title: string; data: readonly AchievementItem[]; themed: Themed; testID?: string };

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const { dashStyle } = platformConfigStore.platformStyles['achievement-section'] ?? {};
/**
 * Length of the lines from the second on; the first line is 40 on all screens.
 */
const laterLine = screenSized({ tablet: 24, default: 27 });

/** What can be earned here: the first badge large, the others on a line behind it */
export function AchievementSection({ title, data, themed, testID = '' }: Props) {
  // An undefined separator colour leaves the Separator's own colour in place.
  const { separator, sectionText } = themed?.colors ?? {};
  return (
    <View>
      <View style={styles.title}>
        <Separator style={[styles.separator, separator !== undefined && { backgroundColor: separator }]} />
        <Text type="body-large" accessibilityRole="header" colorValue={sectionText} testID={`${testID}-title`}>
          {title}
        </Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.list} contentContainerStyle={styles.badges}>
        {data.map((badge, index) => (
          <Fragment key={badge.id}>
            {index > 0 && (
              <DashedLine
                lineLength={index === 1 ? 40 : laterLine}
                dashLength={3}
                dashThickness={3}
                dashGap={3}
                dashStyle={dashStyle}
                style={styles.line}
              />
            )}
            <Achievement data={badge} big={index === 0} themed={themed} testID={`${testID}-badge-${index}`} />
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The line's top margin of 60 is half the big circle's 120, so it meets that circle at mid-height.
 * A small badge starts 16 lower with its centre at 16 + 94.3 / 2 = 63.15, close to the line.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: horizontalSpaceValue },
  separator: { marginBottom: 32 },
  list: { marginTop: 16, marginBottom: 24 },
  badges: { paddingStart: horizontalSpaceValue, paddingEnd: 24 },
  line: { marginTop: 60 },
});
