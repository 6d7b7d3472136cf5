/*
 * Centres the brand's logo in a row and lays an optional back button over its start edge. Logo and
 * button share the theme's text colour. The margins follow the device and its orientation.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { IS_SCREEN_HEIGHT_LESS_720, IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { BackButtonContainer } from './BackButtonContainer';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';

/**
 * `iconName` is a function of the text colour, so a theme can bring another drawing as well as
 * another tint.
 */
const { iconName } = platformConfigStore.platformConstants.header['header-auth'];
/**
 * Where the brand sets no `stroke`, none is passed on; otherwise the text colour takes its place.
 */
const { logo } = platformConfigStore.platformStyles.header['header-auth'];

/** The brand's logo over pages for people who are not signed in */
export function HeaderAuth(props: PageHeaderProps) {
  const { headerBackButton, testID = '' } = props;
  const { headerTextColor } = headerThemeOf(props);
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // A tablet gets 110 in portrait and 70 in landscape, a phone 30 in both.
  const marginTop = useScreenOriented({ portrait: IS_TABLET_SCREEN ? 110 : 30, landscape: IS_TABLET_SCREEN ? 70 : 30 });
  return (
    <View style={[styles.row, { marginTop, marginBottom: IS_SCREEN_HEIGHT_LESS_720() ? 24 : 64 }]} testID={`${testID}-header`}>
      <Icon.ColorSVG
        name={iconName(headerTextColor)}
        style={{ ...logo, fill: headerTextColor, stroke: logo.stroke ? headerTextColor : undefined }}
        testID={`${testID}-logo`}
      />
      <View style={styles.back}>
        {headerBackButton ? (
          <BackButtonContainer
            {...props}
            defaultHeaderBackButtonHandler={() => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] })}
          />
        ) : (
          <View testID={`${testID}-back-placeholder`} />
        )}
      </View>
    </View>
  );
}

/**
 * The button is positioned absolutely, so it takes no width from the row and the logo stays
 * centred with or without it.
 */
const styles = StyleSheet.create({
  row: { width: '100%', minHeight: IS_TABLET_SCREEN ? 73 : 45, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', top: 0, bottom: 0, start: 16, justifyContent: 'center' },
});
