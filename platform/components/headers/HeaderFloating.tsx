/*
 * Puts an optional one-line title, centred and announced as a header, into the base floating bar.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { HeaderBaseFloating, type HeaderBaseFloatingProps, headerTypes } from './HeaderBaseFloating';

/**
 * Read once as the module loads, so the store must be filled before the import.
 */
const { titleFontType } = platformConfigStore.platformFonts.header['header-floating'];

/**
 * The type needs its default here because it also indexes headerTypes for the title colour. An
 * empty title renders no text element.
 */
export function HeaderFloating({ title, type = 'primary', testID = '', ...props }: HeaderBaseFloatingProps & { title?: string }) {
  return (
    <HeaderBaseFloating {...props} type={type} testID={testID}>
      {Boolean(title) && (
        <Text
          type={titleFontType}
          colorValue={headerTypes[type].elementsColor}
          accessibilityRole="header"
          numberOfLines={1}
          style={styles.title}
          testID={`${testID}-title`}
        >
          {title}
        </Text>
      )}
    </HeaderBaseFloating>
  );
}

const styles = StyleSheet.create({ title: { flex: 1, textAlign: 'center', marginHorizontal: 16 } });
