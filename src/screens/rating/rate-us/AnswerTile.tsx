import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props = {
  answer: 'yes' | 'no';
  /** Marks the given answer when the patient returns to the question. */
  isChosen: boolean;
  onPress: () => void;
};

export function AnswerTile({ answer, isChosen, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { danger, success } = useColors();
  const isYes = answer === 'yes';
  const scale = isYes ? success : danger;
  const border = isYes ? success[400] : danger[300];
  return (
    <Touchable
      onPress={onPress}
      style={[styles.tile, { backgroundColor: scale[100], borderColor: isChosen ? border : scale[100] }]}
    >
      <Icon name={isYes ? 'checkCircle' : 'closeCircle'} color={scale[300]} size={32} />
      <Text face="bold" size="subtitle">
        {t(`screens:rateUs.${answer}`)}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles(() => ({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 120,
    borderWidth: 2,
    borderRadius: 8,
  },
}));
