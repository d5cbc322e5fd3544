import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Drawing } from '@/assets/kit/Canvas';
import { Page } from '@/components/page/Page';
import { Accent } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { environment } from '@/core/environment';
import type { TextKey } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { openInBrowser } from '@/flows/web-office/openAddress';

const { motherhoodCommunityUrl } = environment;

export type ArticleTexts = {
  barTitle: TextKey;
  title: TextKey;
  opening: TextKey[];
  /** Shown as a numbered list. */
  tips: TextKey[];
  closing?: TextKey;
  /** The texts before and after the link to the community. */
  community: [TextKey, TextKey];
};

type Props = { name: 'PregnancyeCarrer' | 'Burnout'; Art: Drawing; texts: ArticleTexts };

/** An article that ends with an invitation to a community of mothers. */
export function Article({ name, Art, texts }: Props) {
  const { t } = useTranslation();
  const { navigation } = useScreen<typeof name>();
  const { barTitle, title, opening, tips, closing, community } = texts;
  return (
    <Page title={t(barTitle)} onBack={navigation.goBack} heading={t(title)}>
      <View style={{ alignItems: 'center' }}>
        <ThemedSvgImage svg={<Art height={200} />} />
      </View>
      <View style={{ gap: 24 }}>
        {opening.map((key) => (
          <Text key={key}>{t(key)}</Text>
        ))}
        {tips.map((key, index) => (
          <Text key={key}>
            <Accent>{`${index + 1}- `}</Accent>
            {t(key)}
          </Text>
        ))}
        {closing && <Text>{t(closing)}</Text>}
        <Text>
          {`${t(community[0])} `}
          <Accent onPress={() => openInBrowser(motherhoodCommunityUrl)}>
            {motherhoodCommunityUrl.replace(/^https?:\/\//, '')}
          </Accent>
          {` ${t(community[1])}`}
        </Text>
      </View>
    </Page>
  );
}
