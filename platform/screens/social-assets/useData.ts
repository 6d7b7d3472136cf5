import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { ClientelingAssetsDetialsDocument, type ClientelingAssetsDetialsQuery } from '@/platform/api/operations';

export type SocialAsset = NonNullable<ClientelingAssetsDetialsQuery['clientelingDetails']>;
export type AssetMedia = NonNullable<SocialAsset['media']>[number];

/** An asset, which comes when its page asks for it */
export function useData(id: string) {
  const client = useApolloClient();
  const [data, setData] = useState<SocialAsset | null>();
  async function loadData(): Promise<void> {
    const { data: answer } = await client.query({
      query: ClientelingAssetsDetialsDocument,
      variables: { id },
      fetchPolicy: 'no-cache',
    });
    setData(answer?.clientelingDetails);
  }
  return { data, loadData };
}
