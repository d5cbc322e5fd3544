import { View } from 'react-native';

export const Space = ({ size }: { size: number }) => <View style={{ width: size, height: size }} />;
