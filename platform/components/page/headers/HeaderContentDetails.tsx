/*
 * Sets a back button against a group of item marks and search, all in the theme's text colour. It
 * works from the first moment with a partly known item: the bundle goes to `ItemMarks` separately,
 * and the item itself follows once it has its `uuid`.
 */
import { StyleSheet, View } from 'react-native';
import { BackButtonAE } from '@/platform/components/headers/BackButton';
import { ItemMarks, marksSeparator } from '@/platform/components/headers/ItemMarks';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { VerticalLine } from '@/platform/components/headers/VerticalLine';
import { HEADER_HEIGHT } from '@/platform/components/page/constants';
import { platformConfigStore } from '@/platform/config/store';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';

/**
 * Drawn only if the page also sets `headerBottomBorder`; a brand without this style has no border
 * either way.
 */
const brandBorder = platformConfigStore.platformStyles['screen-headers']?.headerBottomBorder;

type Content = NonNullable<PageHeaderProps['headerContent']>;

/** The header of product and lesson pages */
export function HeaderContentDetails({ headerContent, testID = '', ...props }: PageHeaderProps & { headerContent: Content }) {
  const { headerBackgroundColor, headerTextColor } = headerThemeOf(props);
  // Content with just an `id` and a bundle, say while the page loads, gives undefined here.
  const item = headerContent.uuid ? headerContent : undefined;
  // The back button stands here whatever `headerBackButton` says, and the page's handler is passed
  // on without a default.
  return (
    <View style={[styles.header, { backgroundColor: headerBackgroundColor }, props.headerBottomBorder && brandBorder]}>
      <BackButtonAE onPress={props.headerBackButtonHandler} colorValue={headerTextColor} testID={`${testID}-back-button`} />
      <View style={styles.end}>
        <ItemMarks
          item={item}
          bundle={headerContent.bundle ?? undefined}
          color={headerTextColor}
          useAE
          testID={testID}
          likeTestID={`${testID}-like`}
        />
        <VerticalLine height={20} color={headerTextColor} style={marksSeparator} />
        <SearchButton color={headerTextColor} testID={testID} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    zIndex: 1,
  },
  end: { flexDirection: 'row', alignItems: 'center' },
});
