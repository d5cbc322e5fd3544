import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';
import type { Coupon } from '@/core/api/checkout';
import { makeStyles } from '@/core/theme';
import { amountText } from './amounts';
import { PriceLine } from './PriceLine';
import type { Price } from './usePrice';

type Props = { price: Price; coupon?: Coupon };

const texts = 'home:newScheduledAttendance.schedulePayment.priceContainer';

/** The price, the discount of the coupon, and the amount to pay. */
export function PriceContainer({ price, coupon }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Card>
      {coupon && !price.isLoading && (
        <>
          <View style={styles.line}>
            <Text quiet>{t(`${texts}.value`)}</Text>
            <Text quiet>{`${t(`${texts}.currency`)} ${String(price.price ?? '-').replace('.', ',')}`}</Text>
          </View>
          <View style={styles.line}>
            <Text quiet style={styles.name}>
              {t(`${texts}.discount`)} <Text face="semiBold">{coupon.code}</Text>
            </Text>
            <View style={styles.pill}>
              <Text face="semiBold" size="small" style={styles.discount}>
                {coupon.type === 'PERCENTUAL'
                  ? `- ${coupon.value}%`
                  : `${t(`${texts}.currency`)} ${amountText(coupon.value)}`}
              </Text>
            </View>
          </View>
        </>
      )}
      <PriceLine label={t(`${texts}.youWillPay`)} price={price} coupon={coupon} />
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  name: { flexShrink: 1 },
  pill: { paddingHorizontal: 8, borderRadius: 12, backgroundColor: colors.success[100] },
  discount: { color: colors.success[500] },
}));
