import { Touchable } from 'kairu-app-components/shared';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { searchMedicines } from '@/core/api/health';
import type { MedicineSearchEntry } from '@/core/api/types';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { t as translate } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { useSearch } from '@/flows/search/useSearch';
import { showAlert } from '@/platform/alert';
import { useAppDispatch } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { storeMedicine } from '@/store/slices/medicines';
import { MedicineController } from './MedicineController';
import { unitOf } from './period';

const texts = 'home:immediateAttendance.addMedicines';

const showFailure = () =>
  showAlert({ title: translate(`${texts}.ops`), message: translate(`${texts}.error`) });

/** Finds a medicine, and asks how long the patient has been taking it. */
export default function AddMedicines() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation } = useScreen<'AddMedicines'>();
  const field = useRef<InputHandle>(null);
  const { text, found, hasFoundNone, search } = useSearch({
    find: searchMedicines,
    shortest: 4,
    onUnreachable: showFailure,
  });
  const [chosen, setChosen] = useState<MedicineSearchEntry>();
  const [period, setPeriod] = useState({ periodQtd: 1, ...unitOf('semanas') });

  useEffect(() => {
    // Opens the keyboard after the transition to this screen, which would stutter otherwise.
    const timer = setTimeout(() => field.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, []);

  function choose(medicine: MedicineSearchEntry) {
    setChosen(medicine);
    setPeriod((before) => ({ ...before, periodQtd: 1 }));
  }

  function add() {
    if (!chosen) return;
    setChosen(undefined);
    dispatch(storeMedicine({ ...chosen, ...period }));
    logCustomEvent('clique_add_medicamento_t');
    navigation.goBack();
  }

  return (
    <>
      <Page title={t(`${texts}.getMedicines`)} onBack={navigation.goBack}>
        <Inputfield
          ref={field}
          label={t(`${texts}.medicines`)}
          placeholder={t(`${texts}.typeMedicineName`)}
          value={text}
          onChangeText={search}
          autoCorrect={false}
        />
        <View>
          {found.map((medicine) => (
            <SearchItem key={medicine.idMedicamento} name={medicine.nome} onPress={() => choose(medicine)} />
          ))}
          {hasFoundNone && (
            <Text role="status" quiet>
              {t('controls:noMedicineFound')}
            </Text>
          )}
        </View>
      </Page>
      <MedicineController
        name={chosen?.nome}
        visible={chosen !== undefined}
        period={period}
        onChange={setPeriod}
        onAddClick={add}
        onCloseClick={() => setChosen(undefined)}
      />
    </>
  );
}

function SearchItem({ name = '', onPress }: { name?: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.item}>
      <Text>{capitalizeWords(name)}</Text>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  item: {
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
  },
}));
