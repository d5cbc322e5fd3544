import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Text } from '../text/Text';

type Props = {
  icon: IconName;
  iconColor?: ComponentProps<typeof Icon>['color'];
  text: string;
  size?: 'small' | 'body';
};

/** A short text with an icon that explains it, such as a date or a time. */
export const IconLine = ({ icon, iconColor, text, size = 'small' }: Props) => (
  <View style={styles.line}>
    <Icon name={icon} color={iconColor} />
    <Text size={size} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
