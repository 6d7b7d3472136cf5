/*
 * Shows profile parts against an Apollo client that answers from memory. A query goes through the
 * client to its single link, which looks up the operation name in answers and emits one result
 * without a network request. The parts also read the user from UserProfileContext, where the id
 * '7' is the one passed to FollowInfo. The client is made once at load, so its cache outlives a
 * remount of this page.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { of } from 'rxjs';
import { Link } from '@/platform/components/elementary/Link';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { EmptyState } from '@/platform/screens/profile/EmptyState';
import { CommunitySection } from '@/platform/screens/profile/community/CommunitySection';
import { FollowInfo } from '@/platform/screens/profile/header/FollowInfo';
import { Location } from '@/platform/screens/profile/header/Location';
import { UserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { post } from './Posts';

/**
 * Serves both the feed and the followings count. A total of 30 is more than the limit of 20, so
 * the list claims to have more than one page.
 */
const meta = { __typename: 'Meta', offset: 0, limit: 20, total: 30 };
/**
 * The new id and uuid come after the spread and replace those of the shared post. Apollo's cache
 * identifies objects by type name and id, so equal ids would merge the three into one. Post '3'
 * has no media.
 */
const items = ['1', '2', '3'].map((id) => ({ __typename: 'SocialPost', ...post, id, uuid: id, media: id === '3' ? [] : post.media }));
const answers: Partial<Record<string, object>> = {
  SocialFeedPosts: { nextPage: { __typename: 'SocialPostPage', items, facets: [], meta } },
  FollowingsCount: { following: { __typename: 'UserPage', meta } },
};
const flagStatus = { __typename: 'FlagStatus', uuid: '7', count: 12, flagged: true };
/**
 * An operation that answers does not list gets the same flag under two field names, flag0 and
 * flagStatus. A new query with other fields needs its own entry in answers.
 */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ operationName }) => of({ data: answers[operationName ?? ''] ?? { flag0: flagStatus, flagStatus } })),
});
const city = { __typename: 'City', id: '1', uuid: '1', name: 'Porto' } as const;

/** Parts that other builds put on their profile pages */
export const ProfileKit = () => (
  <ContentFrame>
    <ApolloProvider client={client}>
      <UserProfileContext value={{ isCurrentUser: true, id: '7', uuid: '7', firstName: 'Ana', city, country: { name: 'Portugal' } }}>
        <Example name="Location">
          <Location />
        </Example>
        <Example name="FollowInfo">
          <FollowInfo userId="7" uuid="7" testID="follow" />
        </Example>
        <Example name="CommunitySection">
          <CommunitySection testID="community" />
        </Example>
        <Example name="EmptyState">
          <EmptyState titleText="Nothing here yet" titleType="body-large" testID="empty">
            <Link label="Look around" />
          </EmptyState>
        </Example>
      </UserProfileContext>
    </ApolloProvider>
  </ContentFrame>
);
