import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { of } from 'rxjs';
import { Button } from '@/platform/components';
import { DimmedModal } from '@/platform/components/dialogs/DimmedModal';
import { BrandUUID } from '@/platform/constants/brands';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { HomeContext } from '@/platform/screens/home/HomeContext';
import { SocialPostModal } from '@/platform/screens/home/social/SocialPostModal';
import { SocialSection } from '@/platform/screens/home/social/SocialSection';

const pictures = ['podium-arches', 'garden-steps', 'podium-arches'].map((name) => ({ normal: `/scenes/${name}.jpg` }));
const items = pictures.map((images, id) => ({ __typename: 'SocialMediaItem' as const, id, images }));

const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ variables }) => {
    const id = variables.postId as number;
    const caption = 'A new shade for the first warm days. #spring #lips';
    const post = { __typename: 'SocialMediaPost', id, images: pictures[id], caption, name: 'Zaq', avatar: null, hashtags: [] };
    return of({ data: { socialMediaPost: post } });
  }),
});

/** Parts that other builds put on their home screens */
export function HomeKit() {
  const [isOpen, setOpen] = useState(false);
  return (
    <ContentFrame>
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
    </ContentFrame>
  );
}
