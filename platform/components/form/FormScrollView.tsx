import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { scrollSettings } from '@/platform/components/page/constants';
import { followScroll } from '@/platform/components/page/followScroll';
import { ScrollIntoViewProvider } from '@/platform/components/page/ScrollIntoView';
import { type ScrollEvent, useScrollDirection } from './useScrollDirection';

type Props = Omit<ComponentProps<typeof ScrollView>, 'ref' | 'onResponderRelease'> & {
  ref?: Ref<ScrollViewInstance>;
  onScrollDirectionChange?: (isUp: boolean, offset: number) => void;
  onEndReached?: () => void;
  onScrollOffsetChange?: (offset: number) => void;
  onResponderRelease?: () => void;
  enableOnScroll?: boolean;
};

/** A scroll view that tells where it stands, and brings its parts into view when they ask for it */
export function FormScrollView({
  ref,
  onScrollDirectionChange,
  onEndReached,
  onScrollOffsetChange,
  onResponderRelease,
  enableOnScroll,
  onScroll,
  children,
  ...props
}: Props) {
  const page = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => page.current!);
  const detect = useScrollDirection({ onScrollDirectionChange, onEndReached, enableScrollDetection: enableOnScroll });
  const handleScroll = (event: ScrollEvent) => {
    onScrollOffsetChange?.(event.nativeEvent.contentOffset.y);
    detect(event);
    onScroll?.(event);
  };
  return (
    <ScrollView {...scrollSettings} {...props} ref={page} {...followScroll(handleScroll)} onResponderRelease={() => onResponderRelease?.()}>
      <ScrollIntoViewProvider page={page}>{children}</ScrollIntoViewProvider>
    </ScrollView>
  );
}
