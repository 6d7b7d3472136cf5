import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isDeviceCompromised } from '@/platform/device/integrity';

const isCompromised = isDeviceCompromised();

/** On a phone whose own protection is broken, the app shows nothing and touches no data. */
export const DeviceIntegrity = ({ children }: { children: ReactNode }) => (isCompromised ? <View /> : children);
