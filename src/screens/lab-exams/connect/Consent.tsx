import { useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, View } from 'react-native';
import { Reveal } from '@/components/page/Reveal';
import { Checkbox } from '@/components/selection/Checkbox';
import { makeStyles } from '@/core/theme';

type Props = {
  value: boolean;
  setValue: (isGiven: boolean) => void;
  /** How often the patient has tried to go on without consent. Each time, the box scrolls into view and shakes. */
  reminders: number;
};

/** The positions (px) through which the box moves when it shakes. */
const shake = [20, -10, 20, -10, 0];
/** Duration (ms) of the movement to the next position. */
const stepMs = 130;

/** The patient's consent to request results from the laboratories. */
export function Consent({ value, setValue, reminders }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const isMotionReduced = useReducedMotion();
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (reminders === 0 || isMotionReduced) return;
    const steps = shake.map((toValue) =>
      Animated.timing(offset, { toValue, duration: stepMs, useNativeDriver: false }),
    );
    Animated.sequence(steps).start();
  }, [reminders, isMotionReduced, offset]);

  return (
    <Reveal of={reminders}>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        <View style={styles.box}>
          <Checkbox
            text={t('home:labExams.connectLabForm.labForm.declareShare')}
            value={value}
            setValue={setValue}
            containerStyle={styles.line}
          />
        </View>
      </Animated.View>
    </Reveal>
  );
}

const useStyles = makeStyles((colors) => ({
  box: { paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.neutral[100] },
  line: { alignItems: 'flex-start' },
}));
