import { View } from 'react-native';
import { Text } from '../../elementary/Text';
import type { MarkdownNode } from '../parseMarkdown';
import { mdStyles } from '../styles';
import { type Flow, raisedStyle } from './flow';

export const MarkdownSuperscript = ({ node, flow }: { node: MarkdownNode; flow: Flow }) => (
  <View>
    <Text style={[mdStyles.superscript, raisedStyle(flow)]}>{node.content}</Text>
  </View>
);
