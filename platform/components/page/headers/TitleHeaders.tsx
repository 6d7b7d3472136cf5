/*
 * Builds three headers on `HeaderBar`, which differ in how they translate the title and in what
 * stands at the end. Each spreads the page's properties first and its own after them, so its own
 * win. All three share `Back`, which gives the start of the bar either a button or a placeholder.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BackButtonContainer } from './BackButtonContainer';
import { HeaderBar } from './HeaderBar';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';

/**
 * Applies to `HeaderTitle` alone, and there only while the page sets no `headerTitleStyle`.
 */
const brandTitle = platformConfigStore.platformStyles['screen-headers']?.headerTitle;

/** A title with an optional way back */
export function HeaderTitle(props: PageHeaderProps) {
  // This is the only one of the three that fills values into the title, from `headerTitleTObj`.
  const { headerTitle, headerTitleTObj, headerTitleType, headerTitleStyle = brandTitle, headerBottomBorder, testID } = props;
  const { f } = useTranslations();
  return (
    <HeaderBar
      {...props}
      hasBorder={headerBottomBorder && commonStyles.headerBottomBorder}
      title={headerTitle && f(headerTitle, headerTitleTObj)}
      titleType={headerTitleType}
      titleStyle={headerTitleStyle}
      titleTestID={testID}
      isFloating={false}
      start={<Back {...props} />}
    />
  );
}

/** A title with an action at the end; also the floating bar of lesson pages */
export function HeaderTitleAction(props: PageHeaderProps) {
  // `isFloating` comes from the page here, so the same header serves in the flow and over it.
  const { headerTitle, headerTitleNode, headerAction, isFloating, testID = '' } = props;
  const { translateIfPossible } = useTranslations();
  return (
    <HeaderBar
      {...props}
      isFloating={isFloating}
      title={translateIfPossible(headerTitle)}
      titleNode={headerTitleNode}
      titleTestID={`${testID}-title`}
      start={<Back {...props} />}
      end={headerAction ?? <View testID={`${testID}-action-placeholder`} />}
    />
  );
}

/** A title with the search */
export function HeaderSearch(props: PageHeaderProps) {
  const { headerTitle, testID = '' } = props;
  const { translateIfPossible } = useTranslations();
  return (
    <HeaderBar
      {...props}
      isFloating
      title={translateIfPossible(headerTitle)}
      titleTestID={`${testID}-title`}
      start={<Back {...props} />}
      end={<SearchButton color={headerThemeOf(props).headerTextColor} testID={`${testID}-search`} />}
    />
  );
}

function Back(props: PageHeaderProps) {
  const navigation = useNavigation();
  // On the first screen of a stack there is nothing to go back to, and a press does nothing.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  // The placeholder keeps the first place in the row of controls. Without it `space-between` would
  // move a lone end control to the start.
  return props.headerBackButton ? (
    <BackButtonContainer {...props} defaultHeaderBackButtonHandler={goBack} />
  ) : (
    <View testID={`${props.testID ?? ''}-back-placeholder`} />
  );
}
