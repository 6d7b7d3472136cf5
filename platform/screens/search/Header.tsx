/*
 * Shows the text that the results are for, with a button to search again beside it, and adds a
 * second line when the typed text was a different one. A floating title keeps to one line and
 * takes its colours from the platform's styles, while the one in the page is black and may wrap.
 * The button also works without the title, so the screen for no results uses it on its own.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';

const { header, search } = platformConfigStore.platformStyles;
const look = header['header-search'];
const floatingLook = search['search-results'].floatingHeader;

export type HeaderProps = {
  /** Text that the results are for */
  resultQuery: string;
  typedQuery: string;
  isFloating?: boolean;
  testID?: string;
};

/** Leads from the results, or from none, to another search in their place. */
export function SearchAgain(props: ComponentProps<typeof SearchButton>) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const searchAgain = () => {
    // Going back comes first, so that the new search takes the place of the results instead of
    // opening on top of them.
    navigation.goBack();
    navigation.navigate(routes.SEARCH);
  };
  // `onPress` stands after the spread, so one passed in by a caller has no effect.
  return <SearchButton {...props} onPress={searchAgain} />;
}

/** Names the search, and says so when it is not the one that was typed. */
export function Header({ resultQuery, typedQuery, isFloating = false, testID = '' }: HeaderProps) {
  const { f } = useTranslations();
  // Letter case alone is no correction: `Rose` for `rose` adds no line, while `rsoe` for `rose`
  // does.
  const isCorrected = typedQuery.toLowerCase() !== resultQuery.toLowerCase();
  // Unless the title sits at the start, an empty box goes in front of it, and `space-between` then
  // sets the title between that box and the button.
  const isTitleAtStart = look?.container?.alignItems === 'flex-start';
  return (
    <View>
      <View style={[styles.row, look?.container]}>
        {!isTitleAtStart && <View style={styles.spacer} />}
        <Text
          type="body-large"
          colorValue={isFloating ? floatingLook.title.color : colors.primaryBlack}
          accessibilityRole="header"
          numberOfLines={isFloating ? 1 : undefined}
          style={styles.title}
          testID={`${testID}-title`}
        >
          {f('pages.search.subtitle', { query: resultQuery })}
        </Text>
        <SearchAgain color={isFloating ? floatingLook.searchButton.color : colors.primaryBlack} testID={testID} />
      </View>
      {isCorrected && (
        <Text type="body-small" style={look?.subtitle} testID={`${testID}-subTitle-1`}>
          {f('pages.search.spellCheck', { query: typedQuery })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  spacer: { width: 24 },
  title: { flexShrink: 1 },
});
