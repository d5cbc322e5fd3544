import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '../../text/Text';
import { Tooltip } from '../../tooltip/Tooltip';

/** The number of files, with a tooltip that explains how to open them. */
export function FilesTitle({ title }: { title: string }) {
  const { t } = useTranslation();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <Text role="status" face="bold">
        {title}
      </Text>
      <Tooltip
        label={t('screens:attachedItems.pressInfo')}
        text={t('screens:attachedItems.pressInfo')}
        side="below"
      >
        <Icon name="info" size={19} />
      </Tooltip>
    </View>
  );
}
