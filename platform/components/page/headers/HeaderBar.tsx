/*
 * Draws the bar that the title headers share: a centred title or node, with a layer of controls
 * stretched over it. The caller supplies the controls and texts, while `headerThemeOf` gives the
 * colours. When the bar floats, `FloatingStatusBar` continues its ground upwards.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '@/platform/components/elementary/Text';
import { HEADER_HEIGHT } from '@/platform/components/page/constants';
import { platformConfigStore } from '@/platform/config/store';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';

/**
 * Used only where `titleType` is undefined, so callers can pass on an unset property.
 */
const titleFont = platformConfigStore.platformFonts['screen-headers'].headerTitle;
const brandBorder = platformConfigStore.platformStyles['screen-headers']?.headerBottomBorder;

type Props = Pick<PageHeaderProps, 'headerThemeType' | 'headerCustomTheme'> & {
  /**
   * Comes after the brand's border in the style list and so wins where both set the same key;
   * false adds nothing.
   */
  hasBorder?: object | false;
  /**
   * An empty string counts as no title, and `Boolean` keeps it from landing as bare text in a
   * `View`.
   */
  title?: string;
  titleNode?: ReactNode;
  titleType?: TextProps['type'];
  titleStyle?: TextProps['style'];
  titleTestID?: string;
  /** Whether the bar floats: then the whole area above it takes its colour */
  isFloating?: boolean;
  start: ReactNode;
  /**
   * May be left out: `space-between` keeps a lone first child at the start.
   */
  end?: ReactNode;
};

/** A title in the middle, a control at either end */
export function HeaderBar({
  hasBorder,
  title,
  titleNode,
  titleType = titleFont,
  titleStyle,
  titleTestID,
  isFloating,
  start,
  end,
  ...theme
}: Props) {
  const { headerBackgroundColor, headerTextColor } = headerThemeOf(theme);
  return (
    <View style={[styles.bar, { backgroundColor: headerBackgroundColor }, brandBorder, hasBorder]}>
      {isFloating && <FloatingStatusBar {...theme} />}
      {titleNode}
      {Boolean(title) && (
        <Text
          type={titleType}
          colorValue={headerTextColor}
          accessibilityRole="header"
          numberOfLines={1}
          style={titleStyle}
          testID={titleTestID}
        >
          {title}
        </Text>
      )}
      <View style={styles.controls}>
        {start}
        {end}
      </View>
    </View>
  );
}

/** Fills the phone's status bar, and what over-scrolling shows above a floating bar. */
export function FloatingStatusBar(theme: Pick<PageHeaderProps, 'headerThemeType' | 'headerCustomTheme'>) {
  // Its lower edge sits on the parent's upper edge, so the 500 reach upwards from there, whatever
  // the parent's height.
  return <View style={[styles.above, { backgroundColor: headerThemeOf(theme).headerBackgroundColor }]} />;
}

const styles = StyleSheet.create({
  // The padding keeps long titles off the controls.
  bar: { height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 56 },
  controls: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  above: { position: 'absolute', bottom: '100%', left: 0, right: 0, height: 500 },
});
