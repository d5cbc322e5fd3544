import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Button } from '../button/Button';
import { Text } from '../text/Text';

type Props = {
  drawing?: ReactElement<DrawingProps>;
  /** What is so. */
  title: string;
  /** What to do. */
  text?: string;
  action?: { title: string; onPress: () => void; busy?: boolean };
  /** Told at once by screen readers, as a failure is. */
  isUrgent?: boolean;
};

/** Stands where there is nothing to show: empty, lost or done. */
export function Notice({ drawing, title, text, action, isUrgent }: Props) {
  const styles = useStyles();
  return (
    <View role={isUrgent ? 'alert' : undefined} style={styles.notice}>
      {drawing && <ThemedSvgImage svg={drawing} />}
      <View style={styles.texts}>
        <Text role="heading" face="bold" size="title" style={styles.text}>
          {title}
        </Text>
        {text && (
          <Text quiet style={styles.text}>
            {text}
          </Text>
        )}
      </View>
      {action && <Button {...action} width={240} style={styles.action} />}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 16 },
  texts: { alignSelf: 'stretch', gap: 4 },
  text: { textAlign: 'center' },
  action: { alignSelf: 'center' },
}));
