import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { UserParameter } from './UserParameter';
import { useWelcomeBannerItems } from './useWelcomeBannerItems';

const { titleColor = 'primaryBlack', titleSmallColor = 'primaryBlack' } = platformConfigStore.platformConstants.home['welcome-banner'];
const { titleSmallFont, usernameFont } = platformConfigStore.platformFonts.home['welcome-banner'];
const look = platformConfigStore.platformStyles.home['welcome-banner'];

const testID = `${rootTestID}-welcome-banner`;

/** Greets the user and says how far they are. */
export function WelcomeBanner() {
  const { refreshing = false } = useHomeContext();
  const { f } = useTranslations();
  const { currentUser } = useCurrentUser();
  const { isMissing, data, refetch, rank, badges, lessons } = useWelcomeBannerItems(refreshing, testID);

  const isFirstVisit = sessionStorage.getItem('lastAccess') === '0';
  const variant = !currentUser?.firstName ? '.anonymized' : isFirstVisit ? '.firstVisit' : '';
  const greeting = `pages.home.welcomeBanner.title${variant}` as const;
  const figures = isRightToLeft() ? [rank, lessons, badges] : [rank, badges, lessons];
  const shown = isMissing ? figures.filter(({ value }) => data && value !== undefined) : figures;
  return (
    <View style={[styles.banner, look]} testID={testID}>
      <Text type={titleSmallFont} color={titleSmallColor} style={[styles.text, styles.small]}>
        {f('pages.home.welcomeBanner.subtitle')}
      </Text>
      <Text
        type={usernameFont}
        color={titleColor}
        accessibilityRole="header"
        style={[styles.text, styles.greeting]}
        testID={`${testID}-title`}
      >
        {currentUser ? f(greeting, { user: currentUser.firstName }) : ' '}
      </Text>
      <View style={styles.figures}>
        {shown.map((figure) => (
          <UserParameter
            key={figure.testId}
            value={data ? figure.value : ''}
            title={f(figure.titleKey, { quantity: Number(figure.value) })}
            onPress={figure.onPress}
            style={IS_TABLET_SCREEN ? styles.third : figure === rank ? styles.row : styles.half}
            testID={figure.testId}
          />
        ))}
      </View>
      {isMissing && <LoadFailure color={titleColor} onRetry={refetch} testID={`${testID}-failure`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    paddingVertical: 24,
    marginHorizontal: IS_TABLET_SCREEN ? 48 : 0,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.borderDark,
    backgroundColor: colors.primary4,
  },
  text: { textAlign: 'center' },
  small: { fontSize: 12 },
  greeting: { marginTop: 8, maxWidth: IS_TABLET_SCREEN ? '100%' : 328 },
  figures: {
    width: IS_TABLET_SCREEN ? '60%' : '70%',
    minWidth: IS_TABLET_SCREEN ? 360 : 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 16,
    marginTop: 24,
  },
  row: { width: '100%' },
  half: { width: '50%' },
  third: { flex: 1 },
});
