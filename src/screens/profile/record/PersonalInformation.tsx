import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useFormAboveKeyboard } from '@/components/form-above-keyboard/useFormAboveKeyboard';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Loaded } from '@/components/page/Loaded';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { preventGoBack, resetToFreshHome, useScreen } from '@/core/navigation';
import { useOwnRecord } from '@/flows/registration/useOwnRecord';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { PhotoChange } from '../photo/PhotoChange';
import { AddressFields } from './AddressFields';
import { DocumentFields } from './DocumentFields';
import { PersonFields } from './PersonFields';
import { useRecordForm } from './useRecordForm';

const texts = 'auth:personalInformation';

const toHome = () => resetToFreshHome(undefined, 'splash');

/** Shows the clinic's record of the patient, who can correct it. */
export default function PersonalInformation() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'PersonalInformation'>();
  const patientId = useAppSelector(selectPatientId);
  const ownRecord = useOwnRecord();
  const { isAboveCheckout } = params;

  useEffect(() => {
    if (!isAboveCheckout) return preventGoBack(navigation, toHome);
  }, [navigation, isAboveCheckout]);

  const bar = { title: t(`${texts}.personalInfo`), onBack: isAboveCheckout ? navigation.goBack : toHome };
  if (ownRecord.step !== 'loaded') {
    return (
      <Page {...bar}>
        <Loaded from={ownRecord}>{() => null}</Loaded>
      </Page>
    );
  }
  // The key resets the form when another patient is in use, as after a call: typed text must not be saved for
  // the wrong person.
  return <RecordPage key={patientId} {...bar} />;
}

function RecordPage(bar: { title: string; onBack: () => void }) {
  const { t } = useTranslation();
  const isInFront = useIsFocused();
  const fields = useRecordForm(isInFront);
  const { record, order, message } = fields;
  const { pageProps, formProps } = useFormAboveKeyboard();

  function closeMessage() {
    fields.closeMessage();
    order.scrollToFirst(fields.wrongFields(), pageProps.ref.current);
  }

  return (
    <>
      <Page
        {...bar}
        scrollRef={pageProps.ref}
        onBodyLayout={pageProps.onLayout}
        isSending={fields.isSaving}
        footer={
          <Button
            title={t(`${texts}.save`)}
            busy={fields.isSaving || fields.isLookingUp}
            onPress={fields.save}
            fullWidth
          />
        }
      >
        {record.nome && (
          <Text role="heading" face="bold" size="title" style={{ textAlign: 'center' }}>
            {t('controls:greeting', { name: capitalizeWords(record.nome) })}
          </Text>
        )}
        <PhotoChange />
        <View
          ref={formProps.ref}
          onLayout={(event) => {
            formProps.onLayout(event);
            order.trackPosition('form').onLayout(event);
          }}
          style={{ paddingTop: 8 }}
        >
          <PersonFields fields={fields} />
          <DocumentFields fields={fields} />
          <AddressFields fields={fields} />
        </View>
      </Page>
      <SimpleModal
        modalVisible={message.title !== ''}
        modalMessage={message.title}
        subtitle={message.text}
        onPress={closeMessage}
      />
    </>
  );
}
