/*
 * Shows the asset details, the asset list and the story page against one backend with fixed
 * answers. Small builders make the repeated shapes of pictures, media, categories and paragraphs,
 * and answers puts them together under the names of the requests. The list and the details are
 * built from the same asset, and its id '7001' is also the route param of the details screen. The
 * details page is loaded by its ScrollPage, which calls into the content through a ref.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollPage, Text } from '@/platform/components';
import { getSetting } from '@/platform/device/settings';
import { backendWith } from '@/platform/gallery/backendWith';
import { Screen } from '@/platform/gallery/Screen';
import { OurStoryScreenWrapper } from '@/platform/screens/our-story/OurStoryScreenWrapper';
import { SocialAssetsDetails } from '@/platform/screens/social-assets/SocialAssetsDetails';
import { SocialAssetsScreen } from '@/platform/screens/social-assets/SocialAssetsScreen';

/**
 * The name doubles as the id and as the path of the file, so 'scenes/counter' ends in
 * /scenes/counter.jpg. All four sizes in style point to that one file.
 */
const picture = (name: string, caption: string | null = null) => {
  // The constants below call this while the module loads, so the setting is read then, and a later
  // change to it does not reach these pictures.
  const url = `${getSetting('API_BFF_URL') ?? ''}/${name}.jpg`;
  return {
    __typename: 'ImageDTO',
    id: name,
    name,
    caption,
    title: null,
    url,
    type: 'Image',
    style: { sm: url, md: url, lg: url, xl: url },
  };
};
/**
 * Without a caption this passes undefined on, which makes the default in picture apply, so the
 * caption becomes null.
 */
const media = (name: string, caption?: string) => ({
  __typename: 'MediaContent',
  id: name,
  name,
  type: 'Image',
  image: picture(name, caption),
  video: null,
  document: null,
});
const brand = { __typename: 'BrandLabelDTO', id: '1', uuid: '1', name: 'Zaq' };
const pictures = [media('products/lipstick-rose', 'Post, square'), media('scenes/vanity-mirror', 'Story, upright')];
/**
 * The fields after the spread turn a picture into a film: type changes, image is cleared and video
 * is filled. The poster is a still picture of its own.
 */
const film = {
  ...media('film'),
  type: 'Video',
  image: null,
  video: {
    __typename: 'BrightcoveVideo',
    id: '1',
    name: 'Film',
    brightcoveId: '1',
    poster: picture('videos/lipstick-turn'),
    thumbnail: null,
  },
};

/**
 * The teaser as the list shows it, with two pictures. The details answer spreads it and then
 * replaces media, so a field changed here changes in both places unless it is overridden there.
 */
const asset = {
  __typename: 'ClientelingTeaserDTO',
  id: '7001',
  uuid: '7001',
  name: 'The Red You Asked About',
  sourceName: 'The Red You Asked About',
  bundle: 'ClientelingAsset',
  subtitle: 'It’s back!',
  parent: null,
  language: 'en',
  searchExclude: false,
  isTeaserVideo: false,
  importance: null,
  clientelingCategory: null,
  productCategory: null,
  brand,
  media: pictures,
};
const category = (id: string, name: string) => ({ id, name, description: null, sourceName: name, translationKey: null });
/**
 * Later spreads win, so more can replace the null defaults. For the story text it adds a bundle
 * and sets body, while media and link stay null.
 */
const paragraph = (id: string, more: object) => ({
  ...{ __typename: 'Paragraph', id, uuid: id, name: null, sourceName: null, parent: null, align: null, body: null },
  ...{ media: null, link: null, promote: false },
  ...more,
});

/**
 * The details hold three media, the two pictures and then the film, and usageMedia is the second
 * picture, the upright one. The list has one asset under two clienteling categories and one
 * product category. The timeline makes four entries that differ only in their year.
 */
const answers: Partial<Record<string, object>> = {
  OurStory: {
    ourStory: {
      __typename: 'OurStory',
      id: '1',
      name: 'Our story',
      sourceName: 'Our story',
      brand,
      relatedLearning: [],
      paragraphs: [paragraph('1', { bundle: 'Text', body: '## Begun at a kitchen table\n\nBeeswax, rose oil and **patience**.' })],
      timeline: ['1987', '1994', '2008', '2021'].map((year) => ({
        ...{ __typename: 'TimelineDTO', id: year, uuid: year, name: year, sourceName: year, parent: null, year },
        ...{ description: 'A counter of our own.', image: picture('scenes/counter') },
      })),
    },
  },
  ClientelingLandingSection: {
    clientelingLandingSections: {
      clientelingCategory: [category('1', 'Say hello'), category('2', 'New arrivals')],
      productCategory: [category('3', 'Makeup')],
    },
  },
  PageClientelingAssets: { nextPage: { __typename: 'ClientelingPage', items: [asset], facets: [], meta: null } },
  ClientelingAssetsDetials: {
    clientelingDetails: {
      ...asset,
      copy: 'I put one Encore aside for you. Shall I keep it until Saturday?',
      media: [...pictures, film],
      usageMedia: pictures[1],
      usageText: '**Send it to one person at a time.**',
      relatedAssets: [],
    },
  },
};
const backend = backendWith(answers);

/** Pages that only other builds lead to */
export const SharedStories = () => (
  <>
    <Screen name="SocialAssetsDetails" params={{ socialAssetId: '7001' }} backend={backend}>
      <AssetPage />
    </Screen>
    <Screen name="SocialAssetsScreen" backend={backend}>
      <SocialAssetsScreen />
    </Screen>
    <Screen name="OurStoryScreenWrapper" backend={backend}>
      <OurStoryScreenWrapper>
        <Text type="heading-xs" style={styles.greeting}>
          Since 1987
        </Text>
      </OurStoryScreenWrapper>
    </Screen>
  </>
);

function AssetPage() {
  // Inside this function asset is the ref and hides the teaser object of the same name. It is null
  // until SocialAssetsDetails has mounted and set it.
  const asset = useRef<{ onInit: () => Promise<void> }>(null);
  // The arrow function reads the ref when the page asks for its first load, not during render,
  // when it would still be null. If the content is not mounted at that moment, the call yields
  // undefined and nothing loads.
  return (
    <ScrollPage
      headerType="title-action-header"
      headerBackButton
      screenBackgroundColor="white"
      onInit={() => asset.current?.onInit()}
      testID="asset-page"
    >
      <SocialAssetsDetails ref={asset} />
    </ScrollPage>
  );
}

const styles = StyleSheet.create({ greeting: { padding: 24 } });
