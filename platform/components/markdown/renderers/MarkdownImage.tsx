/*
 * Shows a picture from the text, large or, in lists and tables, small. It can be pressed only if
 * useContentLink returns a handler for the link that stood around it.
 */
import { type ImageStyle, View } from 'react-native';
import { Image } from '@/platform/components/elementary/Image';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { useMarkdownContext } from '@/platform/components/markdown/MarkdownContext';
import type { MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { mdStyles } from '@/platform/components/markdown/styles';
import { useContentLink } from '@/platform/components/markdown/useContentLink';
import { getMarkdownImageURL } from '@/platform/media/markdownImage';

type Props = { node: MarkdownNode; isSmall?: boolean };

export function MarkdownImage({ node, isSmall }: Props) {
  const { markdownStyles } = useMarkdownContext();
  const open = useContentLink(node.link);
  const { address = '', content } = node;
  // Only addresses that begin with a slash go through getMarkdownImageURL. The content is the
  // picture's alternative text.
  const picture = (
    <Image
      uri={address.startsWith('/') ? getMarkdownImageURL(address) : address}
      style={isSmall ? (mdStyles.listImage as ImageStyle) : markdownStyles.image}
      accessibilityLabel={content}
    />
  );
  // The small picture measures 100% of its container, so the outer element, pressable or not, must
  // carry the fixed size.
  const style = isSmall && mdStyles.listImageContainer;
  return open ? (
    <TouchableOpacity accessibilityRole="link" onPress={open} style={style}>
      {picture}
    </TouchableOpacity>
  ) : (
    <View style={style}>{picture}</View>
  );
}
