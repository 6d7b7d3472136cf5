/*
 * Shows raised letters in a line. They get size, face and colour from the flow, since text styles
 * don't pass through the View.
 */
import { View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { mdStyles } from '@/platform/components/markdown/styles';
import { type Flow, raisedStyle } from './flow';

export const MarkdownSuperscript = ({ node, flow }: { node: MarkdownNode; flow: Flow }) => (
  <View>
    <Text style={[mdStyles.superscript, raisedStyle(flow)]}>{node.content}</Text>
  </View>
);
