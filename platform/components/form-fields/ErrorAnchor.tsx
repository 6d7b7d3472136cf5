import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';

/** Hears the view of a field that shows an error, and no view once it is right again. */
export type ErrorAnchorListener = (name: string, view?: HostInstance) => void;

type Props = {
  name: string;
  error?: string;
  onRef?: ErrorAnchorListener;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The outer view of a field, to which a form can scroll */
export function ErrorAnchor({ name, error, onRef, children, style }: Props) {
  const anchor = useRef<HostInstance>(null);
  const report = useEffectEvent((view?: HostInstance) => onRef?.(name, view));
  const isWrong = Boolean(error);

  useEffect(() => {
    if (!isWrong || !anchor.current) return;
    report(anchor.current);
    return () => report();
  }, [isWrong]);

  return (
    <View ref={anchor} style={style}>
      {children}
    </View>
  );
}
