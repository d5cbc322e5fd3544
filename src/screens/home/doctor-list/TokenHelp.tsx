import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SecurityCode } from '@/assets/drawings/home';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Bullet } from '@/components/text/Bullet';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/core/i18n';
import { makeStyles, ThemedSvgImage, useColors } from '@/core/theme';

type Section = { title: TextKey; bullets: TextKey[] };

const sections: Section[] = [
  {
    title: 'components:modalUbrel.descriptionTitle',
    bullets: [
      'components:modalUbrel.textoBullet1',
      'components:modalUbrel.textoBullet2',
      'components:modalUbrel.textoBullet3',
      'components:modalUbrel.textoBullet4',
      'components:modalUbrel.textoBullet5',
    ],
  },
  {
    title: 'components:modalUbrel.descriptionTitleScheduled',
    bullets: ['components:modalUbrel.descriptionTextScheduled'],
  },
  {
    title: 'components:modalUbrel.descriptionTitleImediate',
    bullets: ['components:modalUbrel.descriptionTextImediate'],
  },
];

/** Explains the code that the insurer Ubrel requires before each consultation, and where its app shows the code. */
export function TokenHelp() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(true)}>
        <Text size="small" style={styles.link}>
          {t('components:textUbrel.enterToken')}
        </Text>
        <View style={styles.more}>
          <Text size="small" style={styles.link}>
            {t('components:textUbrel.learnMore')}
          </Text>
          <Icon name="help" size={16} color={colors.primary[300]} />
        </View>
      </Touchable>
      <Sheet
        isVisible={isOpen}
        title={t('components:modalUbrel.headerTitle')}
        onClose={close}
        footer={<Button title={t('components:modalUbrel.buttonText')} onPress={close} fullWidth />}
      >
        <ThemedSvgImage svg={<SecurityCode />} containerStyle={styles.picture} />
        {sections.map(({ title, bullets }) => (
          <View key={title}>
            <Text role="heading" face="bold">
              {t(title)}
            </Text>
            {bullets.map((text) => (
              <BulletText key={text}>{t(text)}</BulletText>
            ))}
          </View>
        ))}
      </Sheet>
    </>
  );
}

function BulletText({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <View style={styles.bullet}>
      <Bullet lineHeight={24} />
      <Text style={styles.bulletText}>{children}</Text>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  link: { color: colors.primary[300], textDecorationLine: 'underline' },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { alignItems: 'center' },
  bullet: { flexDirection: 'row', marginVertical: 5 },
  bulletText: { flex: 1, marginLeft: 8, marginRight: 5 },
}));
