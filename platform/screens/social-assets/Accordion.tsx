/*
 * Builds up to two collapsible sections for an asset: usage instructions with an optional poster,
 * and the list of its media. Both are prepared as title and content pairs, and only those with
 * something to show reach Collapsible. The one piece of state is the list of open sections, which
 * Collapsible reads and replaces through onChange.
 */
import { useState } from 'react';
import { type ImageStyle, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { AccordionHeader } from '@/platform/components/sections/AccordionHeader';
import { Collapsible } from '@/platform/components/sections/Collapsible';
import { Poster } from '@/platform/components/video/Poster';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import { useTranslations } from '@/platform/translations/useTranslations';
import { AlternativeMedia } from './AssetPosters';
import type { SocialAsset } from './useData';

const { platformConstants, platformStyles } = platformConfigStore;
/**
 * A brand can bring its own title for the media section; without one the common key applies.
 */
const alternativeMediaKey =
  platformConstants['social-assets-details']?.alternativeMediaTitleKey ?? 'pages.clienteling.accordion.alternativeMediaSize.title';
const posterLook = platformStyles.accordion.poster as ImageStyle | undefined;

type Props = { asset: SocialAsset; titleColor?: ColorName; testID: string };

/** How to use an asset, and its other pictures and films */
export function Accordion({ asset: { uuid, usageText, usageMedia, media }, titleColor, testID }: Props) {
  // Holds places in the sections list, not identities, so it relies on that list keeping its order
  // while sections are open. It starts empty, with everything closed.
  const [open, setOpen] = useState<number[]>([]);
  const { f } = useTranslations();
  // posterLook is spread after the width, so a brand's own width replaces 225.
  const howToUse = {
    title: f('pages.clienteling.accordion.howToUse.title'),
    content: (
      <>
        {usageMedia && (
          <Poster uuid={uuid} media={usageMedia} imageStyle={{ width: 225, ...posterLook }} testID={`${testID}-usage-image`} />
        )}
        <Markdown testID={`${testID}-usage-text`}>{usageText}</Markdown>
      </>
    ),
  };
  const alternatives = {
    title: f(alternativeMediaKey),
    content: <AlternativeMedia uuid={uuid} media={media ?? []} testID={`${testID}-alternative`} />,
  };
  // An asset with media but no usage text or usage media gets one section, and that one then has
  // index 0. The header draws its top separator for index 0 only, so the first visible section has
  // it whichever one that is.
  const sections = [...(usageText || usageMedia ? [howToUse] : []), ...(media?.length ? [alternatives] : [])];
  return (
    <Collapsible
      sections={sections}
      activeSections={open}
      onChange={setOpen}
      expandMultiple
      renderHeader={({ title }, index, isActive) => (
        <AccordionHeader
          index={index}
          title={title}
          isActive={isActive}
          renderSeparator={index === 0}
          titleFont="body-large"
          titleColor={titleColor}
          testID={testID}
        />
      )}
      renderContent={({ content }) => <View style={{ gap: 16, paddingVertical: 16 }}>{content}</View>}
      renderFooter={() => <Separator />}
    />
  );
}
