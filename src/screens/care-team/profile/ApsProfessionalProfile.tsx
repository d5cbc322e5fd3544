import { useTranslation } from 'react-i18next';
import { Platform, ScrollView, useWindowDimensions, View } from 'react-native';
import { CareBanner } from '@/assets/drawings/careTeam';
import { Button } from '@/components/button/Button';
import { Loaded } from '@/components/page/Loaded';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { VersionInBody } from '@/components/version-footer/VersionFooter';
import type { ProfessionalDetail } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { useProfessional } from '@/flows/loading/useProfessional';
import { Avatar } from '../parts/Avatar';
import { beginTeamBooking, fromProfile } from '../parts/beginTeamBooking';

const bannerHeight = 225;
const photoSide = 180;
/**
 * Corner radius of the sheet. The banner reaches this far below the top of the sheet, to fill the space
 * beside the corners.
 */
const radius = 16;
/** The greatest width of a page's content. */
const maxPageWidth = 480;

/** The profile of a team member. The text scrolls up over the photo. */
export default function ApsProfessionalProfile() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { navigation, params } = useScreen<'ApsProfessionalProfile'>();
  const { professionalData: member, hideButton = false } = params;
  const answer = useProfessional(member.idProfessional);
  const detail = answer.value ?? {};

  function handleSchedule() {
    beginTeamBooking(member, answer.value, fromProfile);
    navigation.navigate('Schedule');
  }

  return (
    <Page
      title={detail.nomeEspecialidade ?? member.specialty ?? ''}
      onBack={navigation.goBack}
      scrolls={false}
      footer={
        !hideButton && (
          <Button
            title={t('home:apsTeam.apsProfessionalProfile.scheduleQuery')}
            onPress={handleSchedule}
            fullWidth
          />
        )
      }
    >
      <View style={styles.area}>
        <View style={styles.banner}>
          <ThemedSvgImage svg={<CareBanner width={Math.min(width, maxPageWidth)} />} />
        </View>
        <View style={styles.photo}>
          <Avatar
            name={detail.nome ?? member.name}
            photo={detail.urlFoto ?? member.photo}
            side={photoSide}
            background="primary"
          />
        </View>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          // In a browser, makes the text focusable, so that the arrow keys can scroll it.
          tabIndex={Platform.OS === 'web' ? 0 : undefined}
          contentContainerStyle={styles.scrolled}
        >
          <View style={styles.sheet}>
            <View style={{ gap: 4 }}>
              <Text role="heading" aria-level={1} face="bold" size="title">
                {detail.nome ?? member.name}
              </Text>
              {detail.conselho && (
                <Text quiet size="small">
                  {detail.conselho}
                </Text>
              )}
            </View>
            <Loaded from={answer} isPart>
              {(value) => <Presentation {...value} />}
            </Loaded>
            <VersionInBody />
          </View>
        </ScrollView>
      </View>
    </Page>
  );
}

function Presentation({ sobre, qualificacoes }: ProfessionalDetail) {
  const { t } = useTranslation();
  const studies = qualificacoes ?? [];
  if (!sobre && studies.length === 0) return <Text quiet>{t('controls:noPresentation')}</Text>;
  return (
    <>
      {sobre && (
        <View style={{ gap: 8 }}>
          <Text role="heading" aria-level={2} face="bold" size="subtitle">
            {t('home:apsTeam.apsProfessionalProfile.about')}
          </Text>
          <Text quiet>{sobre}</Text>
        </View>
      )}
      {studies.length > 0 && (
        <View style={{ gap: 8 }}>
          <Text role="heading" aria-level={2} face="bold" size="subtitle">
            {t('home:apsTeam.apsProfessionalProfile.experience')}
          </Text>
          {studies.map(({ anoFormacao, nomeCurso, nomeInstituicao }) => {
            const study = [nomeCurso, nomeInstituicao].filter(Boolean).join(' - ');
            const line = [anoFormacao, study].filter(Boolean).join(': ');
            return (
              <Text key={line} quiet>
                {line}
              </Text>
            );
          })}
        </View>
      )}
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  // The negative margin lets the banner reach the edges of the screen.
  area: { flex: 1, marginHorizontal: -16, overflow: 'hidden' },
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: bannerHeight + radius,
    overflow: 'hidden',
    backgroundColor: colors.primary[200],
  },
  photo: { position: 'absolute', top: (bannerHeight - photoSide) / 2, alignSelf: 'center' },
  scrolled: { flexGrow: 1, paddingTop: bannerHeight },
  sheet: {
    flexGrow: 1,
    gap: 24,
    padding: 16,
    paddingTop: 24,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: colors.common.white,
  },
}));
