/*
 * Sets the brand's logo against a row of controls: profile and notifications, a separator, then
 * search. Flags in the build's configuration decide which of them appear, except for the search,
 * which is always there.
 */
import { StyleSheet, View } from 'react-native';
import { BrandLogo } from '@/platform/components/headers/BrandLogo';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { VerticalLine } from '@/platform/components/headers/VerticalLine';
import { NotificationBell } from '@/platform/components/notifications/NotificationBell';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';
import { ProfileButton } from './ProfileButton';

/**
 * Read once as the module loads, so a later change in the store does not reach the header.
 */
const { showNotifications, showProfile, showSeparator } = platformConfigStore.platformConstants.header['header-home'];
const { searchButtonColor = colors.primaryWhite } = platformConfigStore.platformStyles.header['header-home'];

/** The header of a home page in a page frame. It keeps to the build's themes. */
export function HeaderHome({ headerThemeType, testID }: PageHeaderProps) {
  // Passing the type alone leaves out `headerCustomTheme`, which `headerThemeOf` would otherwise
  // prefer.
  const { headerBackgroundColor } = headerThemeOf({ headerThemeType });
  return (
    <View style={[styles.header, { backgroundColor: headerBackgroundColor }]}>
      <BrandLogo testID={testID} />
      <View style={styles.controls}>
        <View style={styles.own}>
          {showProfile && <ProfileButton testID={testID} />}
          {showNotifications && <NotificationBell testID={testID} />}
        </View>
        {showSeparator && <VerticalLine height={24} color={colors.separator} />}
        <SearchButton color={searchButtonColor} testID={testID} />
      </View>
    </View>
  );
}

/**
 * The gaps nest: 24 between photo and bell, 12 between their group and what follows. The group is
 * drawn even when both flags are off, and then still keeps its gap of 12.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 24, paddingVertical: 20 },
  own: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
