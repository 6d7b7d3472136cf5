/*
 * Shows buttons and links in their variants, first as a grid of type and size, then as single
 * cases. The handlers do nothing, so a press changes no state here.
 */
import { View } from 'react-native';
import { Button, Download, InlineLinkText, Link, Text } from '@/platform/components';
import { Example } from '@/platform/gallery/Example';

/**
 * Used with and without a maxLength, so that a shortened label can be compared with the full one.
 */
const long = 'Continue with the lesson about layering serums where you stopped yesterday';
/**
 * One shared function stands in for the handlers; it gives undefined and ignores its arguments.
 */
const nothing = () => undefined;

export function Buttons() {
  // Three types by two sizes make six examples, each with a plain button, one with an icon and a
  // disabled one. The key joins both values, as in `primarylarge`, and a further type or size in
  // the lists is picked up without other changes. InlineLinkText is placed within a Text because
  // it has to flow with the sentence around it.
  return (
    <>
      {(['primary', 'secondary', 'tertiary'] as const).map((type) =>
        (['large', 'small'] as const).map((size) => (
          <Example key={type + size} name="Button" note={`${type}, ${size}; disabled`}>
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
              <Button type={type} size={size} label="Start course" onPress={nothing} />
              <Button type={type} size={size} label="Start course" icon="ArrowRight" onPress={nothing} />
              <Button type={type} size={size} label="Start course" icon="ArrowRight" onPress={nothing} disabled />
            </View>
          </Example>
        )),
      )}
      <Example name="Button" note="long label">
        <Button label={long} icon="ArrowRight" onPress={nothing} />
      </Example>
      <Example name="Link">
        <View style={{ alignItems: 'flex-start', gap: 24 }}>
          <Link label="View all" onPress={nothing} />
          <Link label="View all" onPress={nothing} disabled />
          <Link label={long} onPress={nothing} maxLength={24} />
          <Link label={long} onPress={nothing} />
          <Link
            label="View all"
            type="secondary"
            icon="ArrowRight"
            style={{ flexDirection: 'row' }}
            hideTextDecorationLine
            onPress={nothing}
          />
        </View>
      </Example>
      <Example name="Download">
        <Download onPress={nothing} />
      </Example>
      <Example name="InlineLinkText">
        <Text type="body">
          I have read and accept the <InlineLinkText label="terms and conditions" color="accent1" onPress={nothing} /> of the academy.
        </Text>
      </Example>
    </>
  );
}
