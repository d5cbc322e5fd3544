import { useIsLate } from 'kairu-app-components/shared';
import { useCallback, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { RefreshControl, View } from 'react-native';
import { LostConnection } from '@/assets/drawings/connection';
import { useFloatingButtonPadding } from '@/components/aps-floating-button/useFloatingButtonPadding';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { OverlayLoader } from '@/components/loader/OverlayLoader';
import { LongList } from '@/components/page/LongList';
import { Notice } from '@/components/page/Notice';
import { Question } from '@/components/page/Question';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { VersionInBody } from '@/components/version-footer/VersionFooter';
import { listPartnerLabs } from '@/core/api/labs';
import type { LabExam } from '@/core/api/types';
import { makeStyles } from '@/core/theme';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { ActionSheet, type ExamAction } from './ActionSheet';
import { CalendarSheet } from './CalendarSheet';
import { ExamCard } from './ExamCard';
import { ExamPdf } from './ExamPdf';
import { FilterChips } from './FilterChips';
import { filterExams, isFiltered, noFilters } from './filterExams';
import { LabFilterSheet } from './LabFilterSheet';
import { ProblemSheet } from './ProblemSheet';
import { useExamFile } from './useExamFile';
import { useLabExams } from './useLabExams';

const texts = 'home:labExams.labExamsDashboard';

/** The patient's results from the connected laboratories. */
export default function LabExamsDashboard() {
  const patientId = useAppSelector(selectPatientId);
  return <Dashboard key={patientId} />;
}

type SheetName = 'from' | 'to' | 'labs' | 'action' | 'pdf';

/**
 * The open sheet. `count` is its key, so each sheet opens with the current filters. A sheet stays mounted when it
 * closes, so that it can slide out.
 */
function useSheet() {
  const [sheet, setSheet] = useState<{ name?: SheetName; isOpen: boolean; count: number }>({
    isOpen: false,
    count: 0,
  });
  return {
    sheet,
    open: useCallback(
      (name: SheetName) => setSheet(({ count }) => ({ name, isOpen: true, count: count + 1 })),
      [],
    ),
    close: useCallback(() => setSheet((before) => ({ ...before, isOpen: false })), []),
  };
}

function Dashboard() {
  const { t } = useTranslation();
  const styles = useStyles();
  const floatingButtonPadding = useFloatingButtonPadding();
  const afterSheet = useAfterSheet();
  const labExams = useLabExams();
  const partnerLabs = usePatientAnswer({ name: 'partnerLabs', request: listPartnerLabs });
  const file = useExamFile(labExams.renewAddress);
  const [filters, setFilters] = useState(noFilters);
  const [exam, setExam] = useState<LabExam>();
  const { sheet, open, close } = useSheet();
  const shownExams = useMemo(() => filterExams(labExams.exams, filters), [labExams.exams, filters]);

  const chooseExam = useCallback(
    (chosen: LabExam) => {
      setExam(chosen);
      open('action');
    },
    [open],
  );
  function handleAction(action: ExamAction) {
    close();
    afterSheet(() => (action === 'view' ? open('pdf') : exam && file.save(exam)));
  }
  function apply(changed: Partial<typeof filters>) {
    setFilters((before) => ({ ...before, ...changed }));
    close();
  }
  const sheetProps = (name: SheetName) => ({
    isVisible: sheet.isOpen && sheet.name === name,
    onClose: close,
  });

  return (
    <View style={styles.screen}>
      <Header label={t(`${texts}.header.myExams`)} titleOnLeft leftIcon={false} />
      <FilterChips
        filters={filters}
        onOpen={open}
        onClear={(filter) => apply(filter === 'labs' ? { labs: [] } : { [filter]: undefined })}
      />
      <LongList
        gap={12}
        data={shownExams}
        keyExtractor={({ code }) => code}
        renderItem={({ item }) => (
          <ExamCard exam={item} isSaving={file.downloading.includes(item.code)} onPress={chooseExam} />
        )}
        ListHeaderComponent={
          <ListHeading
            labExams={labExams}
            isNothingFound={isFiltered(filters) && labExams.exams.length > 0 && shownExams.length === 0}
          />
        }
        ListFooterComponent={VersionInBody}
        ListFooterComponentStyle={{ flexGrow: 1 }}
        refreshControl={<Refresh onRefresh={labExams.refresh} />}
        contentContainerStyle={[styles.list, floatingButtonPadding]}
      />
      <OverlayLoader loading={labExams.isBusy} />

      {(sheet.name === 'from' || sheet.name === 'to') && (
        <CalendarSheet
          key={sheet.count}
          {...sheetProps(sheet.name)}
          end={sheet.name}
          filters={filters}
          onApply={(day) => apply({ [sheet.name as 'from']: day })}
        />
      )}
      {sheet.name === 'labs' && (
        <LabFilterSheet
          key={sheet.count}
          {...sheetProps('labs')}
          labs={partnerLabs}
          chosen={filters.labs}
          onApply={(labs) => apply({ labs })}
        />
      )}
      {sheet.name === 'action' && (
        <ActionSheet key={sheet.count} {...sheetProps('action')} onChosen={handleAction} />
      )}
      {sheet.name === 'pdf' && (
        <ExamPdf key={sheet.count} {...sheetProps('pdf')} exam={exam} renewAddress={labExams.renewAddress} />
      )}
      {labExams.problem && (
        <ProblemSheet
          problem={labExams.problem}
          isVisible={!labExams.isBusy}
          onClose={labExams.closeProblem}
          onRetry={labExams.refresh}
        />
      )}
    </View>
  );
}

type ListHeadingProps = { labExams: ReturnType<typeof useLabExams>; isNothingFound: boolean };

/** The heading of the list. It also says why the list is empty. */
function ListHeading({ labExams, isNothingFound }: ListHeadingProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The delay avoids flickering while the patient changes several filters.
  const isEmpty = useIsLate(isNothingFound, 1000);
  if (labExams.loadError && !labExams.isBusy) {
    return (
      <Notice
        isUrgent
        drawing={<LostConnection />}
        title={labExams.loadError}
        action={{ title: t('controls:tryAgain'), onPress: labExams.refresh }}
      />
    );
  }
  const [title, text] = labExams.isHolding
    ? ([`${texts}.labConnection`, `${texts}.waitOneMoment`] as const)
    : isEmpty
      ? ([`${texts}.resultsReturn`, `${texts}.noResult`] as const)
      : ([`${texts}.allExams`, `${texts}.allResults`] as const);
  return (
    <View style={styles.state}>
      <Question heading={t(title)} text={t(text)} />
      {labExams.canVerify && <Button title={t(`${texts}.verify`)} onPress={labExams.refresh} fullWidth />}
    </View>
  );
}

const spinnerMs = 2000;

/**
 * Pull to refresh. The spinner always shows for the same time, because a fast answer would hide it at once. All other
 * props are passed on, because on Android the list gives itself to this component as a child.
 */
function Refresh({ onRefresh, ...props }: { onRefresh: () => void }) {
  const [isPulled, setIsPulled] = useState(false);
  return (
    <RefreshControl
      {...props}
      refreshing={isPulled}
      onRefresh={() => {
        setIsPulled(true);
        setTimeout(() => setIsPulled(false), spinnerMs);
        onRefresh();
      }}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.extra.lightBackground },
  list: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
  state: { gap: 16, paddingBottom: 24 },
}));
