/*
 * Shows the clinic's services on the home screen and starts the one the patient picks. `layoutOf`
 * chooses between brand cards, clinic cards and the two operator views. In the clinic cards, a tap
 * stores the service and opens the confirmation; a yes then loads the patient's details and moves
 * on to the next screen. The cards for the web office skip that path and open it directly. The
 * parent owns the loader and the wish for a new professional, so both are changed through its
 * callbacks.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { watchTaps } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CardStrip } from '@/components/offer-card/CardStrip';
import { OfferCard } from '@/components/offer-card/OfferCard';
import { GetSpecialistAssets } from '@/components/professional-types/specialistAssets';
import type { ServiceRecord } from '@/core/api/types';
import { getSpecialistText, nameOfType } from '@/core/codes/specialistTexts';
import type { RootRoutes } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { ensurePatientDetails } from '@/flows/registration/ensurePatientDetails';
import { handleOQPress } from '@/flows/web-office/handleOQPress';
import { useAppSelector } from '@/store';
import { selectChosenProfile, selectClinicId } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectUserDetails } from '@/store/slices/userDetails';
import { BannerOQ, BannerOQProfessionalsWebview, BannerOQPsychiatristWebview } from './brandCards';
import { goFoward } from './goFoward';
import { OperatorChoice, OperatorNotice } from './OperatorBooking';
import { CardBemEstar } from './offerCards';
import { layoutOf, offeredServices } from './offers';
import { PatientConfirmationModal } from './PatientConfirmationModal';

type Props = {
  hasFinishedAttendance: boolean;
  scheduleNewProfessional: boolean;
  setScheduleNewProfessional: (isWanted: boolean) => void;
  /** Covers the home screen with a loader. */
  setLoadingList: (isLoading: boolean) => void;
};

/**
 * The services of the clinic. Depending on the clinic, they are cards to choose from or a notice about who books
 * the appointments.
 */
export function ProfessionalTypeList({
  hasFinishedAttendance,
  scheduleNewProfessional,
  setScheduleNewProfessional,
  setLoadingList,
}: Props) {
  const clinic = useAppSelector(selectClinicData) ?? {};
  // Called before the switch, so an arrival for the web office works with whichever layout the
  // clinic has.
  useOfficeOnArrival();
  // A tap on "new professional" sets `scheduleNewProfessional` in the parent, which comes back as
  // a prop and makes this switch run again.
  switch (layoutOf(clinic, { hasFinishedAttendance, scheduleNewProfessional })) {
    case 'brand':
      return <BrandCards setLoadingList={setLoadingList} />;
    case 'cards':
      return <ClinicCards setLoadingList={setLoadingList} />;
    case 'operatorChoice':
      return <OperatorChoice onNewProfessional={() => setScheduleNewProfessional(true)} />;
    case 'operatorNotice':
      return <OperatorNotice />;
  }
}

type StartTab = { start: { openOQ?: boolean } | undefined };

/** Opens the web office automatically, once, if the patient was sent to the home screen for it. */
function useOfficeOnArrival() {
  const navigation = useNavigation<NavigationProp<StartTab>>();
  // Only a literal true counts. Missing params or `openOQ: false` leave the hook idle.
  const isWanted = useRoute<RouteProp<StartTab>>().params?.openOQ === true;
  useEffect(() => {
    if (!isWanted) return;
    // Clears the request before opening the office. The param lives in the route, so if it stayed
    // true, a home screen that is mounted again would open the office once more. The change runs
    // the effect a second time, which then returns at the check above.
    navigation.setParams({ openOQ: false });
    handleOQPress({ opensIn: 'app' });
  }, [isWanted, navigation]);
}

/**
 * The first card is fixed, the others depend on flags of the chosen profile, not on the clinic's
 * configuration. That is why this layout can show up before a configuration exists.
 */
function BrandCards({ setLoadingList }: Pick<Props, 'setLoadingList'>) {
  const styles = useStyles();
  const { hasVelmoraIntegration, flagIsUbrel, acessoSMB } = useAppSelector(selectChosenProfile);
  return (
    <>
      <CardStrip>
        <BannerOQ setLoadingList={setLoadingList} />
        {hasVelmoraIntegration && <BannerOQProfessionalsWebview setLoadingList={setLoadingList} />}
        {flagIsUbrel && <BannerOQPsychiatristWebview setLoadingList={setLoadingList} />}
      </CardStrip>
      {acessoSMB && (
        <>
          <View style={styles.divider} />
          <CardStrip>
            <CardBemEstar />
          </CardStrip>
        </>
      )}
    </>
  );
}

function ClinicCards({ setLoadingList }: Pick<Props, 'setLoadingList'>) {
  const styles = useStyles();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const clinic = useAppSelector(selectClinicData) ?? {};
  const clinicId = String(useAppSelector(selectClinicId));
  // The chosen profile supplies the name as long as the details have none.
  // `PatientConfirmationModal` still prefers a social name over both.
  const userName = useAppSelector(
    (state) => selectUserDetails(state).nome || selectChosenProfile(state).nome,
  );
  // Kept apart from `isConfirming`, because the dialog closes before it calls `onConfirm`. If
  // closing also cleared the service, `begin` would have nothing to start.
  const [chosen, setChosen] = useState<ServiceRecord>();
  const [isConfirming, setIsConfirming] = useState(false);
  const { flagVlmPlus, flagPossuiAlgumServicoHabilitado } = clinic;

  function choose(service: ServiceRecord) {
    setChosen(service);
    setIsConfirming(true);
  }

  // The watch must start before the wait, or taps during the request would go unnoticed. If the
  // details take 4 seconds and the patient taps another card after 1, `goFoward` is not called, so
  // the late reply doesn't pull them away from what they do now. The focus check covers changes of
  // screen that come without a tap.
  async function begin(service: ServiceRecord) {
    const hasGoneOn = watchTaps();
    await ensurePatientDetails(setLoadingList);
    // A call may have covered the home screen since.
    if (!hasGoneOn() && navigation.isFocused()) goFoward(service, navigation);
  }

  // `PSICOLOGO_ORQUILO` gets the brand card, which opens the web office without the confirmation.
  // Other services go through `choose`. The divider needs services above it: a clinic with only
  // `flagVlmPlus` shows the wellness card without a line.
  return (
    <>
      <CardStrip>
        {offeredServices(clinic).map((service) =>
          service.id === 'PSICOLOGO_ORQUILO' ? (
            <BannerOQ key={service.id} setLoadingList={setLoadingList} />
          ) : (
            <OfferCard
              key={service.id}
              title={nameOfType(service.id, service.descricao) ?? ''}
              description={getSpecialistText(service.id, clinicId)}
              art={GetSpecialistAssets(service.id)}
              onPress={() => choose(service)}
            />
          ),
        )}
      </CardStrip>
      {flagVlmPlus && (
        <>
          {flagPossuiAlgumServicoHabilitado && <View style={styles.divider} />}
          <CardStrip>
            <CardBemEstar />
          </CardStrip>
        </>
      )}
      <PatientConfirmationModal
        visible={isConfirming}
        userName={userName}
        onChangeVisible={setIsConfirming}
        onConfirm={() => chosen && begin(chosen)}
      />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  divider: { height: 1, backgroundColor: colors.neutral[100] },
}));
