import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PlanDone } from '@/assets/drawings/wellBeing';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import type { RootRoutes } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { logCustomBrazeEvent } from '@/store/analytics';
import { partners, textsOf } from '../parts/partners';
import type { RedirectModalProps } from './RedirectModal';

/** The `index` of the topic (see `topics`) that offers the development plan. */
const planTopic = 5;

/** Shown when the development plan is complete. The patient can save it, change it or leave it. */
export function PlanDoneSheet({ id, showModal, closeModal, setOpenLink }: RedirectModalProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const afterSheet = useAfterSheet();
  const texts = textsOf(id) ?? textsOf(partners.planDone);
  const [isSaving, setIsSaving] = useState(false);

  function goBackToTopic() {
    closeModal();
    afterSheet(() => navigation.navigate('SupportOptions', { paramKey: planTopic }));
    logCustomBrazeEvent(t('tags:redirectModal.developmentPlanBack'));
  }

  async function save() {
    setIsSaving(true);
    logCustomBrazeEvent(t('tags:redirectModal.developmentPlanDownload'));
    await setOpenLink();
    setIsSaving(false);
  }

  function change() {
    closeModal();
    logCustomBrazeEvent(t('tags:redirectModal.developmentPlanUpdate'));
  }

  function handleCross() {
    closeModal();
    logCustomBrazeEvent(t('tags:redirectModal.closeModal'));
  }

  return (
    <Sheet
      isVisible={showModal}
      title={texts?.title}
      onClose={handleCross}
      footer={
        <>
          <Button
            fullWidth
            outline
            title={t('components:healthHomeOQ.redirectModal.goBackStart')}
            onPress={goBackToTopic}
          />
          <Button
            fullWidth
            title={t('components:healthHomeOQ.redirectModal.download')}
            busy={isSaving}
            onPress={save}
          />
          <Button
            fullWidth
            title={t('components:healthHomeOQ.redirectModal.updateMyPlan')}
            onPress={change}
          />
        </>
      }
    >
      <Text role="heading" face="bold" size="heading" style={{ color: ThemePalette.success300 }}>
        {texts?.mainText}
      </Text>
      <View style={{ alignItems: 'center' }}>
        <ThemedSvgImage svg={<PlanDone />} />
      </View>
    </Sheet>
  );
}
