import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { Tooltip } from '@/components/tooltip/Tooltip';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  /** Text of the link that opens the search. */
  action: string;
  onSearch: () => void;
  /** Text of the tooltip. Explains when to use the search. */
  explanation: string;
  children: ReactNode;
};

/** A list of chips, below a link that searches for more items. */
export function ChipSection({ action, onSearch, explanation, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Link
          label={action}
          onPress={onSearch}
          customStyle
          style={styles.link}
          textStyle={{ textDecorationLine: 'underline' }}
        />
        <Tooltip
          label={t('components:professionalTypeList.knowMore')}
          text={explanation}
          width={206}
          side="above"
        >
          <Icon name="info" size={19} color={colors.primary[300]} />
        </Tooltip>
      </View>
      {children}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  section: { gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  link: { flexShrink: 1 },
}));
