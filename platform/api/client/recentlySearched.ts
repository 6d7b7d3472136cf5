import { gql } from '@apollo/client';

/** Lives in the persisted cache alone, and never reaches the backend. */
export const RECENTLY_SEARCHED = gql`
  query RecentlySearched {
    recentlySearched @client
  }
`;
