/*
 * Loads the lesson named by the route and shows its slides, a spinner or a failure with a retry.
 * It reports opening and closing to analytics. The close button and the end of the slides share
 * one close function, so both ways out are counted alike and lead back to the previous screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sendAnalyticsEvent } from '@/platform/analytics/sender';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Icon } from '@/platform/components/elementary/Icon';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { FocusedStatusBar } from '@/platform/components/page/FocusedStatusBar';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { useMicrolearningDetailsData } from '@/platform/microlearning/useMicrolearningDetailsData';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useHardwareBack } from '@/platform/utils/useHardwareBack';
import { MicrolearningSlides } from './MicrolearningSlides';

/** Plays a short lesson. Only its own buttons lead out, so that a slip of the finger doesn't. */
export function MicrolearningScreen() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.MICROLEARNING>>();
  const navigation = useNavigation();
  // Applied twice: as padding for the content and in the offset of the close button, which is
  // positioned absolutely and so ignores the padding. With an inset of 44 the button sits at 64.
  const { top } = useSafeAreaInsets();
  const { f } = useTranslations();
  const { lesson, loading, reload } = useMicrolearningDetailsData(params.id);
  // The handler does nothing, so a hardware back press that reaches it doesn't leave the lesson.
  useHardwareBack(false, () => undefined);
  // Depends on the id alone: rendering again sends nothing, but another lesson in the same screen
  // counts as a new opening.
  useEffect(() => {
    void sendAnalyticsEvent('microlearningPopupOpen', { microIDcurrent: params.id });
  }, [params.id]);

  const close = () => {
    // After goBack the screen can still take presses while it animates away. Without this check a
    // second press would count another closing and could also leave the screen below.
    if (!navigation.isFocused()) return;
    void sendAnalyticsEvent('microlearningPopupClose', { microIDcurrent: params.id });
    navigation.goBack();
  };
  // A loaded lesson wins over the loading flag, so a reload doesn't unmount slides in use. The key
  // remounts them for another lesson, which then starts at its own initial slide. The close button
  // comes last so that it lies above the slides, and its hit area doesn't grow upwards, where the
  // segments of the progress bar take presses.
  return (
    <View style={[styles.screen, { paddingTop: top }]} testID="microlearning-screen">
      <FocusedStatusBar barStyle="light-content" />
      {/* Browsers and screen readers call the page by it. */}
      <Text accessibilityRole="header" style={styles.name}>
        {params.label}
      </Text>
      {lesson ? (
        <MicrolearningSlides key={params.id} {...lesson} microlearning={params} onClose={close} />
      ) : (
        <View style={styles.waiting}>
          {loading ? <Loading testID="microlearning-loading" /> : <LoadFailure onRetry={reload} testID="microlearning-failure" />}
        </View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={f('action.close')}
        hitSlop={{ left: 8, right: 8, bottom: 8 }}
        onPress={close}
        style={[styles.close, { top: top + 20 }]}
        testID="microlearning-screen-close"
      >
        <Icon.ColorSVG name="Close" style={{ width: 16, height: 16, stroke: colors.blackAbsolute }} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The name is invisible and absolute, so it takes no room but stays in the tree for those who read
 * it from there.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.blackAbsolute },
  name: { position: 'absolute', opacity: 0 },
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: colors.whiteAbsolute },
  close: {
    position: 'absolute',
    end: 16,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.whiteAbsolute,
    ...commonStyles.tileShadowSmall,
  },
});
