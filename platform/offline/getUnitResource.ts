import type { ApolloClient } from '@apollo/client';
import { Bundle, type Maybe } from '@/platform/api/generated/schema';
import { ArticleUnitDocument, ProductUnitDocument, ResourceUnitDocument } from '@/platform/api/operations';

type Unit = { uuid: Maybe<string>; brand: Maybe<{ id: string; name: Maybe<string> }>; sourceName: Maybe<string>; platform: Maybe<string> };
type Entry<Document> = { document?: Maybe<Document>; video?: Maybe<{ brightcoveId: Maybe<string> }> };

const firstDocument = <Document>(entries: Maybe<readonly Maybe<Entry<Document>>[]>) =>
  entries?.find((entry) => entry?.document)?.document ?? undefined;

const firstVideo = <Item extends Entry<unknown>>(entries: Maybe<readonly Maybe<Item>[]>): NonNullable<Item['video']> | undefined =>
  entries?.find((entry) => entry?.video?.brightcoveId)?.video ?? undefined;

const describe = (unit: Maybe<Unit>, analytics: Partial<Record<string, Maybe<string>>>) => ({
  trackingUuid: unit?.uuid,
  brandId: unit?.brand?.id,
  analytics: { title: unit?.sourceName, brand: unit?.brand?.name, platform: unit?.platform, ...analytics },
});

/** The document or the video behind a part of a lesson, which has no page of its own */
export async function getUnitResource(id: string, bundle: Maybe<Bundle>, client: ApolloClient) {
  if (bundle === Bundle.Resource) {
    const { data } = await client.query({ query: ResourceUnitDocument, variables: { id } });
    const unit = data?.resourceUnit;
    return {
      document: firstDocument(unit?.resource),
      video: firstVideo(unit?.resource),
      ...describe(unit, { type: unit?.materials?.sourceName, subtype: unit?.category?.sourceName, bundle: unit?.bundle }),
    };
  }
  if (bundle === Bundle.Product) {
    const { data } = await client.query({ query: ProductUnitDocument, variables: { id } });
    const unit = data?.productUnit;
    return {
      document: undefined,
      video: firstVideo(unit?.summary?.gallery),
      ...describe(unit, { type: unit?.bundle, bundle: unit?.bundle }),
    };
  }
  if (bundle === Bundle.Video || bundle === Bundle.Article) {
    const { data } = await client.query({ query: ArticleUnitDocument, variables: { id, bundle } });
    const unit = data?.articleUnit;
    return {
      document: unit?.preview?.document ?? firstDocument(unit?.gallery),
      video: unit?.preview?.video ?? firstVideo(unit?.gallery),
      ...describe(unit, { type: unit?.bundle, bundle: unit?.bundle }),
    };
  }
  throw new Error(`Can't downloaded unit data for bundle=${bundle}`);
}
