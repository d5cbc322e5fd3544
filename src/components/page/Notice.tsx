import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Button } from '../button/Button';
import { News } from '../text/News';
import { Text } from '../text/Text';

type Props = {
  drawing?: ReactElement<DrawingProps>;
  /** The situation, such as "No exams yet". */
  title: string;
  /** What the patient can do about it. */
  text?: string;
  action?: { title: string; onPress: () => void; busy?: boolean };
  /** Screen readers announce the notice at once, as they should for an error. */
  isUrgent?: boolean;
};

/** Shown instead of content: for an empty list, a failed request or a finished task. */
export function Notice({ drawing, title, text, action, isUrgent }: Props) {
  const styles = useStyles();
  const content = (
    <>
      {drawing && <ThemedSvgImage svg={drawing} />}
      <View style={styles.texts}>
        <Text role="heading" aria-level={isUrgent ? 2 : 1} face="bold" size="title" style={styles.text}>
          {title}
        </Text>
        {text && (
          <Text quiet style={styles.text}>
            {text}
          </Text>
        )}
      </View>
      {action && <Button {...action} width={240} style={styles.action} />}
    </>
  );
  if (!isUrgent) return <View style={styles.notice}>{content}</View>;
  return (
    <News role="alert" style={styles.notice}>
      {content}
    </News>
  );
}

const useStyles = makeStyles(() => ({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 16 },
  texts: { alignSelf: 'stretch', gap: 4 },
  text: { textAlign: 'center' },
  action: { alignSelf: 'center' },
}));
