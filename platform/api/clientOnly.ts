import { gql } from '@apollo/client';

// Entries that live in the persisted cache alone. They are read and written directly and never reach the backend.

export const RECENTLY_SEARCHED = gql`
  query RecentlySearched {
    recentlySearched @client
  }
`;

export const MOCK_WRITE_SEARCH_RESULTS = gql`
  query MockWriteSearchResults($searchValue: String!) {
    searchResults(searchValue: $searchValue) @client {
      searchValue
      items {
        id
        uuid
        title
        brand {
          id
          name
        }
        media
        contentType
      }
      meta {
        limit
        offset
        total
      }
    }
  }
`;
