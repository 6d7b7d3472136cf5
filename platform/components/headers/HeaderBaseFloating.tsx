/*
 * Lays out a bar with a back button, the caller's content and a search button, in colours chosen
 * by a type from the brand's configuration. Styles are stacked from general to particular: the
 * shared bar, the brand's container, the type, then the caller's own. Its height leaves no room
 * for the phone's status bar, so the safe area is up to whoever places it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { platformConfigStore } from '@/platform/config/store';
import { BackButtonAE } from './BackButton';
import { SearchButton } from './SearchButton';

const header = platformConfigStore.platformStyles.header;
/**
 * Its keys are the types a caller may name, so an entry added to the configuration's type is
 * accepted without a change here.
 */
export const headerTypes = header['header-types'];
type HeaderLook = keyof typeof headerTypes;

export type HeaderBaseFloatingProps = {
  type?: HeaderLook;
  showBack?: boolean;
  onBackPress?: () => void;
  showSearch?: boolean;
  onSearchPress?: () => void;
  /** Colour of both buttons, in place of the type's own */
  colorValue?: string;
  /**
   * Only undefined keeps the type's ground; `style` comes later and can still override this.
   */
  backgroundColor?: string;
  showBottomBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Content between the two buttons */
  children?: ReactNode;
};

/** The frame of all bars that fade in over a scrolled screen */
export function HeaderBaseFloating({
  type = 'primary',
  showBack = true,
  onBackPress,
  showSearch = true,
  onSearchPress,
  colorValue,
  backgroundColor,
  showBottomBorder = false,
  style,
  testID = '',
  children,
}: HeaderBaseFloatingProps) {
  const { container, elementsColor } = headerTypes[type];
  const color = colorValue ?? elementsColor;
  // Serves either side whose button is hidden. It matches the back icon's default size of 24, so
  // the content doesn't slide to the edge.
  const placeholder = <View style={styles.placeholder} testID={`${testID}-placeholder`} />;
  return (
    <View
      style={[
        styles.bar,
        header['header-base-floating'].container,
        container,
        backgroundColor !== undefined && { backgroundColor },
        showBottomBorder && commonStyles.headerBottomBorder,
        style,
      ]}
    >
      {showBack ? <BackButtonAE onPress={onBackPress} colorValue={color} testID={`${testID}-back-button`} /> : placeholder}
      {children}
      {showSearch ? (
        <SearchButton
          onPress={onSearchPress}
          color={color}
          style={{ width: 18, height: 18, ...(header['header-search']?.icon as object) }}
          testID={testID}
        />
      ) : (
        placeholder
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', zIndex: 200 },
  placeholder: { width: 24, height: 24 },
});
