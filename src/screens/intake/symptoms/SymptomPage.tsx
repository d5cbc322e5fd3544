import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SearchField } from '@/components/inputfield/SearchField';
import { BusySign } from '@/components/loader/BusySign';
import { Page } from '@/components/page/Page';
import { Question } from '@/components/page/Question';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { Text } from '@/components/text/Text';
import { VersionInBody } from '@/components/version-footer/VersionFooter';
import type { SymptomRecord } from '@/core/api/types';
import { makeStyles } from '@/core/theme';
import { SymptomCheckbox } from './SymptomCheckbox';

type Props = {
  title?: string;
  /** Progress of the intake in percent. */
  progress: number;
  question: string;
  explanation: string;
  search: { label: string; hint: string };
  symptoms: SymptomRecord[];
  isLoading?: boolean;
  selected: SymptomRecord[];
  onChange: (selected: SymptomRecord[]) => void;
  action: { title: string; onPress: () => void };
};

/** A list of symptoms to select, with a search field. */
export function SymptomPage({ symptoms, isLoading = false, selected, onChange, ...texts }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [text, setText] = useState('');
  const [searchedList, setSearchedList] = useState(symptoms);
  // If the list arrives after the patient has typed, it is shown in full until the text changes again.
  const shown = searchedList === symptoms ? symptomsWith(symptoms, text) : symptoms;
  const ids = new Set(selected.map(({ id }) => id));

  function search(typed: string) {
    setText(typed);
    setSearchedList(symptoms);
  }

  const toggle = (symptom: SymptomRecord) => (isSelected: boolean) =>
    onChange(isSelected ? [...selected, symptom] : selected.filter(({ id }) => id !== symptom.id));

  return (
    <Page
      title={texts.title}
      progress={<ProgressStatus percentage step={texts.progress} progress={`${texts.progress}%`} chevron />}
      scrolls={false}
      footer={<Button {...texts.action} fullWidth />}
    >
      <FlatList
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <SymptomCheckbox symptom={item} isSelected={ids.has(item.id)} onToggle={toggle(item)} />
        )}
        ListHeaderComponent={
          <View style={styles.head}>
            <Question heading={texts.question} text={texts.explanation} />
            <SearchField
              label={texts.search.label}
              placeholder={texts.search.hint}
              // The keyboard for e-mail addresses does not begin with a capital letter.
              maskType="email"
              value={text}
              onChangeText={search}
            />
          </View>
        }
        ListEmptyComponent={
          isLoading ? (
            <BusySign />
          ) : text ? (
            <Text quiet>{t('home:triage.symptoms.searchSymptoms.noSymptomFound')}</Text>
          ) : null
        }
        ListFooterComponent={VersionInBody}
        style={styles.list}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      />
    </Page>
  );
}

/** The symptoms whose name contains the text. Ignores upper and lower case, but not accents. */
function symptomsWith(symptoms: SymptomRecord[], text: string) {
  // Keyboards may add a space.
  const wanted = text.trim().toLowerCase();
  return symptoms.filter(({ descricao }) => (descricao ?? '').toLowerCase().includes(wanted));
}

const useStyles = makeStyles(() => ({
  // Takes the full width of the page, because the list cuts off everything beyond its sides.
  list: { flex: 1, marginHorizontal: -16 },
  content: { gap: 12, paddingTop: 24, paddingBottom: 16, paddingHorizontal: 16 },
  head: { gap: 24, marginBottom: 4 },
}));
