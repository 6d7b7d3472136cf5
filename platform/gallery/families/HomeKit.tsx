import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { Button } from '@/platform/components';
import { DimmedModal } from '@/platform/components/dialogs/DimmedModal';
import { BrandUUID } from '@/platform/constants/brands';
import { backendWith } from '@/platform/gallery/backendWith';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { items as content } from '@/platform/gallery/sampleContent';
import { HeaderButtons, PageHeader } from '@/platform/screens/home/header/PageHeader';
import { HomeContext } from '@/platform/screens/home/HomeContext';
import { ProductsSection } from '@/platform/screens/home/sections/ProductsSection';
import { VideosSection } from '@/platform/screens/home/sections/VideosSection';
import { SocialPostModal } from '@/platform/screens/home/social/SocialPostModal';
import { SocialSection } from '@/platform/screens/home/social/SocialSection';
import { WorkPlaceDialog } from '@/platform/screens/home/workplace/UserPopup';

const pictures = ['podium-arches', 'garden-steps', 'podium-arches'].map((name) => ({ normal: `/scenes/${name}.jpg` }));
const items = pictures.map((images, id) => ({ __typename: 'SocialMediaItem' as const, id, images }));

const meta = { __typename: 'Meta', offset: 0, limit: 50, total: 1 };
const place = { id: '1', uuid: '1', code: null, phoneCode: null, states: null, retailer: null };
const listOf = (name: string, more?: object) => ({ items: [{ __typename: 'Place', ...place, name, ...more }], meta });

const answers: Partial<Record<string, (variables: Record<string, unknown>) => object>> = {
  SocialPost: ({ postId: id }) => {
    const caption = 'A new shade for the first warm days. #spring #lips';
    const images = pictures[Number(id)];
    return { socialMediaPost: { __typename: 'SocialMediaPost', id, images, caption, name: 'Zaq', avatar: null, hashtags: [] } };
  },
  UpdateCurrentUser: () => ({ updateCurrentUser: { __typename: 'UserBFF', id: '1' } }),
  Countries: () => ({ countries: listOf('France', { parent: '9' }) }),
  Cities: () => ({ cities: listOf('Lyon') }),
  Retailers: () => ({ retailers: listOf('Maison Aurore') }),
  Doors: () => ({ doors: listOf('Rue de la République') }),
};
const client = backendWith(answers);
const newcomer = { location: [], state: null, city: null, retailer: null, door: null, brand: [] } as unknown as UserFragmentFragment;

/** Parts that other builds put on their home screens */
export function HomeKit() {
  const [isOpen, setOpen] = useState(false);
  const [isAsking, setAsking] = useState(false);
  return (
    <ContentFrame>
      <Example name="PageHeader">
        <PageHeader>
          <HeaderButtons />
        </PageHeader>
      </Example>
      <HomeContext value={{ data: { videos: { items: [content.video, content.video] }, products: { items: [content.product] } } as never }}>
        <Example name="VideosSection">
          <VideosSection />
        </Example>
        <Example name="ProductsSection">
          <ProductsSection />
        </Example>
      </HomeContext>
      <Example name="SocialSection">
        <HomeContext value={{ data: { socialMedia: { items } } as never }}>
          <SocialSection title="pages.home.sections.socials.title.kelvara" subtitle="navigation.items.social" brandId="" />
        </HomeContext>
      </Example>
      <Example name="SocialPostModal">
        <Button label="Open the posts" onPress={() => setOpen(true)} testID="open-posts" />
        <DimmedModal visible={isOpen} onCancel={() => setOpen(false)}>
          <ApolloProvider client={client}>
            <SocialPostModal
              initial={0}
              media={items.map(({ id }) => ({ id: String(id) }))}
              brandId={BrandUUID.ZAQ}
              onClose={() => setOpen(false)}
              testID="posts"
            />
          </ApolloProvider>
        </DimmedModal>
      </Example>
      <Example name="UserPopup" note="closes only when it is answered">
        <Button label="Ask for the workplace" onPress={() => setAsking(true)} testID="open-workplace" />
        {isAsking && (
          <ApolloProvider client={client}>
            <WorkPlaceDialog user={newcomer} onSaved={() => setAsking(false)} testID="workplace" />
          </ApolloProvider>
        )}
      </Example>
    </ContentFrame>
  );
}
