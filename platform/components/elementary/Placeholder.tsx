import { View } from 'react-native';

/** Takes the free space between its neighbours. */
export const Placeholder = () => <View style={{ flexGrow: 1 }} />;
