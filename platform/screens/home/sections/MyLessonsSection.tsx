/*
 * Shows up to two carousels of lessons on the home page, those in progress and those not started,
 * inside the shared Section frame. The home context only decides whether the section is mounted
 * and when it refreshes; the lessons come from two queries of their own. The lessons in progress
 * are loaded lazily from an effect on mounting, and both lists are asked for again on a page
 * refresh, through useLearningNews or on a retry. One failure notice serves both queries.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { LessonsCarousel } from '@/platform/components/carousels/LessonsCarousel';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { StatusFilterOption } from '@/platform/constants/filters';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { useHomeLazyLessons, useHomeLessons, useLearningNews } from '@/platform/content/homeLessons';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { useTranslations } from '@/platform/translations/useTranslations';
import { Section } from './Section';
import { useExploreAll } from './useExploreAll';

type Props = {
  /** Whether to leave out the lessons that the user has begun */
  hideKeepLearning?: boolean;
};

const constants = platformConfigStore.platformConstants.home['my-lessons-section'];
const fonts = platformConfigStore.platformFonts.home['my-lessons-section'];
const look = platformConfigStore.platformStyles.home['lessons-section'];

const testID = `${rootTestID}-courses`;

/** The lessons that the user has begun, and those that wait */
export const MyLessonsSection = (props: Props) => (useHomeContext().data?.lessons ? <MyLessons {...props} /> : null);

function MyLessons({ hideKeepLearning = false }: Props) {
  const { refreshing } = useHomeContext();
  const { f } = useTranslations();
  const exploreAll = useExploreAll(constants.lessonsScreen);
  const { load, ...keepLearning } = useHomeLazyLessons(StatusFilterOption.InProgress);
  const forYou = useHomeLessons(StatusFilterOption.NotStarted);

  const loadKeepLearning = () => {
    // While the begun lessons are hidden, none of the paths through here, which are mounting,
    // refreshing and retrying, starts their query.
    if (!hideKeepLearning) void load();
  };
  const refresh = () => {
    loadKeepLearning();
    // The catch keeps a failed refetch from becoming an unhandled rejection. The failure notice
    // depends on forYou.error and not on this promise.
    forYou.refetch().catch(() => undefined);
  };
  // Effect events see the props and queries of the latest render without being dependencies, so
  // the effects below can run on mounting and on a change of refreshing alone, and still respect
  // the current hideKeepLearning.
  const onOpen = useEffectEvent(loadKeepLearning);
  const onPull = useEffectEvent(refresh);
  useEffect(() => onOpen(), []);
  // This runs when refreshing goes back to false as well, and the check keeps the end of a refresh
  // from starting another one.
  useEffect(() => {
    if (refreshing) onPull();
  }, [refreshing]);
  useLearningNews(refresh);

  const hasFailed = Boolean(keepLearning.error ?? forYou.error);
  const isEmpty = ({ loading, data }: typeof forYou | typeof keepLearning) => !loading && !data.lessons.length;
  // The section goes away only when nothing has failed and both lists have settled without
  // lessons, where a hidden list counts as empty. With hideKeepLearning set and no lessons waiting
  // it returns null, but if that query failed it stays, so that the retry can be reached.
  if (!hasFailed && (hideKeepLearning || isEmpty(keepLearning)) && isEmpty(forYou)) return null;
  return (
    <Section
      backgroundColor={constants.sectionBG ?? colors.sectionBg2}
      title={constants.title}
      titleFont={fonts.title}
      subtitle={constants.subtitle}
      subtitleFont={fonts.subtitle}
      subtitleStyle={look.container}
      headerColors="primaryBlack"
      buttonText="pages.home.sections.lessons.button"
      buttonBackground={constants.buttonBackground ?? colors.buttonDefault1}
      buttonColor={colors.buttonText1}
      buttonAnalyticsId="lessons-explore"
      onPress={exploreAll}
      testID={testID}
    >
      <View style={styles.lists}>
        {!!keepLearning.data.totalCount && keepLearning.hasInProgressIds && (
          <LessonsCarousel
            data={keepLearning.data}
            title={f('pages.home.sections.lessonsInProgress.label')}
            showViewAll={false}
            loading={keepLearning.loading}
            sliderName_AE="Keep Learning"
            sliderType_AE="homekeeplearning"
            sliderScreenSubtype_AE={EmptyValue_AE}
            testID={`${testID}-keep-learning`}
          />
        )}
        {!!forYou.data.totalCount && (
          <LessonsCarousel
            data={forYou.data}
            title={f(constants.forYou)}
            showViewAll={false}
            loading={forYou.loading}
            sliderName_AE="For You"
            sliderType_AE="homeforyou"
            sliderScreenSubtype_AE={EmptyValue_AE}
            testID={`${testID}-for-you`}
          />
        )}
        {hasFailed && <LoadFailure onRetry={refresh} testID={`${testID}-failure`} />}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ lists: { gap: 8 } });
