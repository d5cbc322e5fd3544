import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Link } from '@/components/link/Link';
import { BusySign } from '@/components/loader/BusySign';
import { Text } from '@/components/text/Text';
import type { Coupon } from '@/core/api/checkout';
import { makeStyles } from '@/core/theme';
import { amountText, amountToPay } from './amounts';
import type { Price } from './usePrice';

type Props = { label: string; price: Price; coupon?: Coupon };

/** The amount to pay after the discount. */
export function PriceLine({ label, price: { price, isLoading, hasFailed, retry }, coupon }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View>
      <View style={styles.line}>
        <Text>{label}</Text>
        {isLoading ? (
          <BusySign size="sm" />
        ) : (
          <Text face="bold" size="title">
            {`${t('home:triage.payment.footer.real')} ${amountText(amountToPay(price, coupon))}`}
          </Text>
        )}
      </View>
      {hasFailed && <Link label={t('controls:tryAgain')} onPress={retry} customStyle style={styles.retry} />}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 32 },
  retry: { alignSelf: 'flex-end' },
}));
