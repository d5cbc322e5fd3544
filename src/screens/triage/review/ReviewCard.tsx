import { Touchable } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props = { title: string; handleEditStep: () => void; children: ReactNode };

/** The answers of one step, with a button to edit them. */
export function ReviewCard({ title, handleEditStep, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  return (
    <Card>
      <View style={styles.head}>
        <Text role="heading" aria-level={2} face="bold" size="subtitle" style={styles.title}>
          {title}
        </Text>
        <Touchable aria-label={`${t('controls:edit')}: ${title}`} onPress={handleEditStep} reach={12}>
          <Icon name="pencil" size={20} color={colors.primary[300]} />
        </Touchable>
        <View style={styles.line} />
      </View>
      {children}
    </Card>
  );
}

/** A part of a card, such as the symptoms that bother most. */
export const Subtitle = ({ text }: { text: string }) => (
  <Text face="semiBold" style={{ paddingTop: 8 }}>
    {text}
  </Text>
);

const useStyles = makeStyles((colors) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flexShrink: 1 },
  line: { flex: 1, height: 1, backgroundColor: colors.neutral[100] },
}));
