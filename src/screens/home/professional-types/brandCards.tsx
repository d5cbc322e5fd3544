/*
 * Builds the offer cards that lead to a web office instead of a booking inside the app. The three
 * exported cards differ in texts, drawing and destination, and share `BrandCard`, which adds the
 * "know more" tooltip to a plain `OfferCard`. They keep no state: the loader belongs to the home
 * screen and is switched through `setLoadingList`.
 */
import { orquiloLogo } from 'kairu-app-components/logos';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Logo } from '@/assets/logos/Logo';
import { OfferCard } from '@/components/offer-card/OfferCard';
import { GetSpecialistAssets } from '@/components/professional-types/specialistAssets';
import { Text } from '@/components/text/Text';
import { Tooltip } from '@/components/tooltip/Tooltip';
import { ThemeAssets } from '@/core/brand';
import { getSpecialistText } from '@/core/codes/specialistTexts';
import { deviceLanguageCode } from '@/core/i18n';
import { isWhiteLabel } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { handleOQPress } from '@/flows/web-office/handleOQPress';
import { openPartner } from '@/flows/web-office/openPartner';
import { useAppSelector } from '@/store';
import { selectChosenProfile, selectClinicId } from '@/store/slices/chosenClinic';

/** `setLoadingList` covers the home screen with a loader. */
type CardProps = { setLoadingList: (isLoading: boolean) => void };

/** The card for the psychologists of the brand "orquilo". Opens the web office, where they work. */
export function BannerOQ({ setLoadingList }: CardProps) {
  const { t } = useTranslation();
  const clinicId = useAppSelector(selectClinicId);

  // `handleOQPress` gets no loader callback, so the loader is switched here around it. The await
  // keeps the home screen covered while the office is opening: with a reply after 4 seconds, the
  // calls are true at the tap and false only after those 4 seconds.
  async function openOffice() {
    setLoadingList(true);
    await handleOQPress({ opensIn: 'app' });
    setLoadingList(false);
  }

  return (
    <BrandCard
      title={t('components:professionalTypeList.psychologist')}
      description={getSpecialistText('PSICOLOGOOQ', String(clinicId))}
      art={
        <View style={styles.art}>
          <BrandLogo />
          {GetSpecialistAssets('PSICOLOGOOQ')}
        </View>
      }
      about={[t('components:professionalTypeList.psyInfo1'), t('components:professionalTypeList.psyInfo2')]}
      onPress={openOffice}
    />
  );
}

/**
 * Shown only to profiles with `hasVelmoraIntegration`. `openPartner` receives the loader callback
 * itself, so nothing is switched around the call here.
 */
export function BannerOQProfessionalsWebview({ setLoadingList }: CardProps) {
  const { t } = useTranslation();
  return (
    <BrandCard
      title={t('components:professionalTypeList.OQDoctorNutritionist')}
      description={t('components:professionalTypeList.OQDoctorNutritionistScheduleNow')}
      art={GetSpecialistAssets('MEDICO')}
      about={[
        t('components:professionalTypeList.OQDoctorNutritionistTooltip1'),
        t('components:professionalTypeList.OQDoctorNutritionistTooltip2'),
        t('components:professionalTypeList.OQDoctorNutritionistTooltip3'),
      ]}
      onPress={() => openPartner('register', setLoadingList)}
    />
  );
}

/**
 * Takes the same way as the card above but with 'visit' in place of 'register', and depends on
 * `flagIsUbrel` instead.
 */
export function BannerOQPsychiatristWebview({ setLoadingList }: CardProps) {
  const { t } = useTranslation();
  return (
    <BrandCard
      title={t('components:professionalTypeList.OQPsychiatrist')}
      description={t('components:professionalTypeList.OQPsychiatristToHelpDiagnose')}
      art={GetSpecialistAssets('PSIQUIATRA')}
      about={[t('components:professionalTypeList.OQPsychiatristTooltip')]}
      onPress={() => openPartner('visit', setLoadingList)}
    />
  );
}

type BrandCardProps = {
  title: string;
  description: string;
  art: ReactNode;
  /**
   * The paragraphs of the tooltip, in reading order.
   */
  about: string[];
  onPress: () => void;
};

/**
 * Takes `about` out, so that `OfferCard` gets only the props meant for it. The paragraphs become
 * one string with an empty line between them: two texts give "first", a blank line, then "second".
 * A single text stays as it is.
 */
function BrandCard({ about, ...card }: BrandCardProps) {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <OfferCard
      {...card}
      extra={
        <Tooltip text={about.join('\n\n')} style={styles.more}>
          <Text size="small" face="bold" style={{ color: colors.primary[300] }}>
            {t('components:professionalTypeList.knowMore')}
          </Text>
          <Icon name="info" size={18} color={colors.primary[300]} />
        </Tooltip>
      }
    />
  );
}

function BrandLogo() {
  const colors = useColors();
  // The chosen profile decides this, so the same app can show its white-label name as text for one
  // patient and the drawn logo for another.
  const isWhiteLabelled = useAppSelector((state) => isWhiteLabel(selectChosenProfile(state)));
  if (isWhiteLabelled) {
    return (
      <Text face="bold" size="title" style={{ color: colors.primary[300] }}>
        {ThemeAssets.appWhitelabel}
      </Text>
    );
  }
  // The language of the phone, which may differ from that of the texts, as in the logo of the app.
  return <Logo art={orquiloLogo} isPortuguese={deviceLanguageCode() === 'pt'} width={100} height={30} />;
}

/**
 * `art` stacks the logo above the drawing, while `more` puts the icon beside the text.
 */
const styles = StyleSheet.create({
  art: { alignItems: 'center', gap: 8 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
