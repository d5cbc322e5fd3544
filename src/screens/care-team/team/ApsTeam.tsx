import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CareTeam } from '@/assets/drawings/home';
import { Icon } from '@/assets/kit/Icon';
import { ApsFloatingButton } from '@/components/aps-floating-button/ApsFloatingButton';
import { Header } from '@/components/header/Header';
import { Loaded } from '@/components/page/Loaded';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { readCareTeam } from '@/core/api/primaryCare';
import type { ApsTeamMember } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import type { TextKey } from '@/locales/types';
import { ApsInfoModal } from './ApsInfoModal';
import { ApsProfessionalCard } from './ApsProfessionalCard';
import { useTeamBooking } from './useTeamBooking';

const areas: Record<string, TextKey> = {
  CRM: 'home:apsTeam.medicine',
  COREN: 'home:apsTeam.nursing',
  CRN: 'home:apsTeam.nutrition',
  CRP: 'home:apsTeam.psychology',
  CRO: 'home:apsTeam.dentistry',
  CREFONO: 'home:apsTeam.speechTherapy',
  CREFITO: 'home:apsTeam.physiotherapy',
  CFESS: 'home:apsTeam.socialWorker',
};

/** The team that looks after the patient in the clinic's primary-care programme. */
export default function ApsTeam() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'ApsTeam'>();
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const { loadingMember, schedule } = useTeamBooking();
  const team = usePatientAnswer<ApsTeamMember[]>({ name: 'careTeamMembers', request: readMembers });

  return (
    <View style={{ flex: 1 }}>
      <Page
        background="light"
        bar={
          <Header
            label={t('home:apsTeam.myTeam')}
            titleOnLeft
            icon="back"
            handlePress={navigation.goBack}
            img={<Icon name="info" />}
            imgLabel={t('home:apsTeam.apsInfoModal.whatIs')}
            handlePressImg={() => setIsInfoOpen(true)}
          />
        }
        heading={t('home:apsTeam.howCanWeHelp')}
        text={t('home:apsTeam.chooseTheProfessional')}
      >
        <Loaded from={team}>
          {(members) =>
            members.length > 0 ? (
              <View style={{ gap: 24, paddingBottom: floatingButtonSpace }}>
                {members.map((member, index) => (
                  <Member
                    // biome-ignore lint/suspicious/noArrayIndexKey: the platform may list a member twice, so the id is not unique.
                    key={`${member.idProfessional} ${index}`}
                    professional={member}
                    isBusy={loadingMember === member}
                    onProfile={() =>
                      navigation.navigate('ApsProfessionalProfile', { professionalData: member })
                    }
                    onSchedule={() => schedule(member)}
                  />
                ))}
              </View>
            ) : (
              <Notice
                drawing={<CareTeam />}
                title={t('controls:noTeamYet')}
                text={t('controls:askForTeam')}
              />
            )
          }
        </Loaded>
      </Page>
      {/* The floating button would cover the button that tries again. */}
      {team.step !== 'unreachable' && <ApsFloatingButton />}
      <ApsInfoModal visible={isInfoOpen} setInvisible={() => setIsInfoOpen(false)} />
    </View>
  );
}

function Member(props: ComponentProps<typeof ApsProfessionalCard>) {
  const { t } = useTranslation();
  const area = areas[props.professional.council ?? ''];
  return (
    <View style={{ gap: 8 }}>
      {area && (
        <Text role="heading" aria-level={2} face="bold" size="subtitle">
          {t(area)}
        </Text>
      )}
      <ApsProfessionalCard {...props} />
    </View>
  );
}

/** Space below the last card, so that the floating button does not cover it. */
const floatingButtonSpace = 96;

/** Keeps the members that were known before if the platform accepts the request but sends no list. */
async function readMembers(token: string, before: ApsTeamMember[] = []) {
  const answer = await readCareTeam(token);
  if (answer.kind !== 'accepted') return undefined;
  return Array.isArray(answer.object) ? answer.object : before;
}
