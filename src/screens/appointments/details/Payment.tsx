import { ExpansiveBox, Tag } from 'kairu-app-components';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Card } from '@/components/page/Card';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import type { AppointmentDetails } from '@/core/api/types';
import { makeStyles, useColors } from '@/core/theme';
import { DetailsPage } from './DetailsPage';
import { paymentView } from './paymentView';

const texts = 'myAppointments:details.Payment';

/** The price of the appointment and its refund. */
export function Payment({ details }: { details: AppointmentDetails }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const { isFree, hasRefundLines, hasBreakdown, cardType } = paymentView(details);
  const { urlBandeiraCartao, finalCartao, valorOriginalFormatado } = details.pagamento ?? {};
  const zero = `${t(`${texts}.currency`)} ${t(`${texts}.freeAppointmentValue`)}`;

  return (
    <DetailsPage>
      <Card title={t(`${texts}.value`)}>
        <View style={styles.main}>
          {isFree ? (
            <Icon name="coupon" size={32} color={colors.primary[300]} />
          ) : (
            <Photo source={urlBandeiraCartao} side={48} fallbackIcon="card" />
          )}
          <View>
            <Text face="bold" size="title">
              {isFree ? zero : `${t(`${texts}.currency`)} ${valorOriginalFormatado ?? ''}`}
            </Text>
            <Text quiet size="small">
              {isFree
                ? t(`${texts}.couponApplied`)
                : `•••• ${finalCartao ?? ''} (${cardType ? t(cardType) : ''})`}
            </Text>
          </View>
        </View>
        {hasRefundLines && <Tag label={t(`${texts}.chargebackFinished`)} success="light" />}
        {hasBreakdown && (
          <ExpansiveBox
            isExpanded={isOpen}
            onPress={() => setIsOpen(!isOpen)}
            containerProps={{ hitSlop: 16 }}
            ShownComponent={
              <Text face="semiBold" size="small" style={styles.toggle}>
                {t(`${texts}.${isOpen ? 'hideDetails' : 'showDetails'}`)}
              </Text>
            }
            HiddenComponent={<Breakdown details={details} zero={zero} />}
          />
        )}
      </Card>
    </DetailsPage>
  );
}

function Breakdown({ details, zero }: { details: AppointmentDetails; zero: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { isFree, isRefunded, hasRefundLines, needsNewCoupon } = paymentView(details);
  const { cupom, valorOriginalFormatado = '' } = details.pagamento ?? {};
  const value = `${t(`${texts}.currency`)} ${valorOriginalFormatado}`;
  const heading = isRefunded
    ? t(`${texts}.paymentChargedback`)
    : cupom && `${t(`${texts}.couponCode`)} ${cupom}`;

  return (
    <View style={styles.breakdown}>
      {heading && <Text face="bold">{heading}</Text>}
      <Line label={t(`${texts}.appointmentValue`)}>
        <Text size="small">{value}</Text>
      </Line>
      {isFree && cupom && (
        <Line label={`${t(`${texts}.discount`)} ${t(`${texts}.ofCoupon`)} ${cupom}`}>
          <Tag label="100%" success="light" />
        </Line>
      )}
      {hasRefundLines && (
        <Line label={t(`${texts}.chargeback`)}>
          <Tag label={value} success="light" />
        </Line>
      )}
      <Line label={t(`${texts}.paid`)}>
        <Text face="bold" size="small">
          {zero}
        </Text>
      </Line>
      {needsNewCoupon && (
        <View style={styles.notice}>
          <Icon name="info" color={colors.primary[300]} />
          <Text size="small" style={styles.noticeText}>
            {t('controls:needsNewCoupon')}
          </Text>
        </View>
      )}
    </View>
  );
}

function Line({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text size="small" style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  main: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  toggle: { textAlign: 'right', textDecorationLine: 'underline', color: colors.primary[300] },
  breakdown: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.primary[100] },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
  label: { flexShrink: 1 },
  notice: { flexDirection: 'row', gap: 8 },
  noticeText: { flex: 1, color: colors.primary[300] },
}));
