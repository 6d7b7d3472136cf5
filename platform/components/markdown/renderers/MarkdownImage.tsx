import { type ImageStyle, View } from 'react-native';
import { getMarkdownImageURL } from '@/platform/utils/app';
import { Image } from '../../elementary/Image';
import { TouchableOpacity } from '../../elementary/TouchableOpacity';
import { useMarkdownContext } from '../MarkdownContext';
import type { MarkdownNode } from '../parseMarkdown';
import { mdStyles } from '../styles';
import { useContentLink } from '../useContentLink';

type Props = { node: MarkdownNode; isSmall?: boolean };

export function MarkdownImage({ node, isSmall }: Props) {
  const { markdownStyles } = useMarkdownContext();
  const open = useContentLink(node.link);
  const { address = '', content } = node;
  const picture = (
    <Image
      uri={address.startsWith('/') ? getMarkdownImageURL(address) : address}
      style={isSmall ? (mdStyles.listImage as ImageStyle) : markdownStyles.image}
      accessibilityLabel={content}
    />
  );
  const style = isSmall && mdStyles.listImageContainer;
  return open ? (
    <TouchableOpacity accessibilityRole="link" onPress={open} style={style}>
      {picture}
    </TouchableOpacity>
  ) : (
    <View style={style}>{picture}</View>
  );
}
