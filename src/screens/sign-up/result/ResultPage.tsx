import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Logo } from '@/components/logo/Logo';
import { Card } from '@/components/page/Card';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';

type Props = { drawing: ReactElement<DrawingProps>; title: ReactNode; text: string; footer: ReactNode };

/** Shows whether the sign-up was successful. */
export const ResultPage = ({ drawing, title, text, footer }: Props) => (
  <Page hasPatient={false} footer={footer}>
    <View style={styles.picture}>
      <Logo width={188} />
      <ThemedSvgImage svg={drawing} />
    </View>
    <Card>
      <Text role="heading" aria-level={1} face="bold" size="title" style={styles.text}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </Card>
  </Page>
);

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { textAlign: 'center' },
});
