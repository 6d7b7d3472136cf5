import { type ClientelingAssetsDetialsQuery, useClientelingAssetsDetialsLazyQuery } from '@/platform/api/operations';

export type SocialAsset = NonNullable<ClientelingAssetsDetialsQuery['clientelingDetails']>;
export type AssetMedia = NonNullable<SocialAsset['media']>[number];

/** An asset, which comes when its page asks for it */
export function useData(id: string) {
  const [loadData, { data }] = useClientelingAssetsDetialsLazyQuery({ variables: { id }, fetchPolicy: 'no-cache' });
  return { data: data?.clientelingDetails, loadData };
}
