/*
 * Shows the header variants, mostly each in a Screen of fixed height, from 64 for the slim bars to
 * 560 for the hero image. HeaderAction and HeaderProfile appear twice with different props, to
 * compare a loading button with a ready one and the form with the default. The headers get no
 * press handlers here. The loading overlay stands apart in an Example, where a View 100 high gives
 * it room.
 */
import { View } from 'react-native';
import { Bundle, PageType } from '@/platform/api/generated/schema';
import {
  BlackHeader,
  FormStickyHeader,
  HeaderAction,
  HeaderDetails,
  HeaderFloating,
  HeaderHome,
  HeaderProfile,
} from '@/platform/components';

import { HeroImageTitle } from '@/platform/components/heroes/HeroImageTitle';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { colors } from '@/platform/config/assets';
import { Example } from '@/platform/gallery/Example';
import { LONG_TITLE, Screen } from '@/platform/gallery/Screen';

/**
 * Passed as the entity of HeaderDetails together with the LearningPath bundle; its points and
 * comment count are fixed and come from no query.
 */
const item = { id: '1', uuid: '1', points: 50, commentCount: 12 };

/**
 * Keeps no state of its own, so what changes on the page changes inside the headers. LONG_TITLE is
 * reused for the floating, form and hero titles to show how each copes with a long text.
 */
export function ScreenHeaders() {
  return (
    <>
      <Screen name="BlackHeader" height={80}>
        <BlackHeader />
      </Screen>
      <Screen name="HeaderFloating" height={64}>
        <HeaderFloating title={LONG_TITLE} />
      </Screen>
      <Screen name="HeaderAction" height={64}>
        <HeaderAction title="Register" secondTitle="Watch the recording" />
      </Screen>
      <Screen name="HeaderAction loading" height={64}>
        <HeaderAction title="Register" loading />
      </Screen>
      <Screen name="HeaderDetails" height={64}>
        <HeaderDetails entity={item} bundle={Bundle.LearningPath} showDownloadButton />
      </Screen>
      <Screen name="HeaderHome" height={160}>
        <HeaderHome />
      </Screen>
      <Screen name="HeaderProfile form" height={340}>
        <HeaderProfile headerType="form" editable />
      </Screen>
      <Screen name="HeaderProfile sticky" height={380}>
        <HeaderProfile title="Edit profile" />
      </Screen>
      <Screen name="FormStickyHeader" height={120}>
        <FormStickyHeader title={LONG_TITLE} />
      </Screen>
      <Screen name="HeroImageTitle" height={560}>
        <HeroImageTitle pageType={PageType.LessonListing} heroImageTitle={LONG_TITLE} heroImageSubtitle="Short lessons for every day" />
      </Screen>
      <Example name="LoadingOverlay, on black">
        <View style={{ height: 100 }}>
          <LoadingOverlay backgroundColor={colors.primaryBlack} />
        </View>
      </Example>
    </>
  );
}
