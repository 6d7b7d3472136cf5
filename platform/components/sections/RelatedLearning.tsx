/*
 * Wraps RelatedContent with a font and style from the platform configuration and a translated
 * default title.
 */
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { RelatedContent, type RelatedContentProps } from './RelatedContent';

type Props = Omit<RelatedContentProps, 'data'> & { data?: RelatedContentProps['data'] | null };

/**
 * There is no fallback here or on the next line: a configuration without a 'related-learning'
 * entry throws on import.
 */
const { titleFontType } = platformConfigStore.platformFonts['related-learning'];
const { content } = platformConfigStore.platformStyles['related-learning'];

/** What else there is to learn; nothing where there is nothing */
export function RelatedLearning({ data, title, containerStyle, ...props }: Props) {
  const { f } = useTranslations();
  // Null, undefined and an empty list all end here, so no title stands without cards.
  if (!data?.length) return null;
  return (
    <RelatedContent
      {...props}
      data={data}
      title={title ?? f('common.relatedLearning')}
      titleType={titleFontType}
      containerStyle={[content, containerStyle]}
    />
  );
}
