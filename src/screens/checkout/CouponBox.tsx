import { useFontScale } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Link } from '@/components/link/Link';
import { Loader } from '@/components/loader/Loader';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import type { CouponChoice } from './useCoupon';

type Props = { coupon: CouponChoice; onInputFocus: () => void };

const texts = 'home:triage.payment.couponBox';

/** The field for a coupon code, with the link that applies or removes the coupon. */
export function CouponBox({ coupon, onInputFocus }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const fontScale = useFontScale();
  const { applied, code, setCode, isChecking, error, clearError, apply, remove } = coupon;
  return (
    <Card title={t(`${texts}.discountCoupon`)}>
      <View style={styles.line}>
        <Inputfield
          label={t('home:newScheduledAttendance.schedulePayment.couponBox.code')}
          placeholder={t(`${texts}.insertCoupon`)}
          value={code}
          onChangeText={setCode}
          onInputFocus={() => {
            clearError();
            onInputFocus();
          }}
          isValid={error === ''}
          errorMessage={error}
          success={Boolean(applied)}
          disabled={Boolean(applied) || isChecking}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={apply}
          rightComponent={
            applied && <Icon name="check" color={colors.success[500]} style={{ marginRight: 12 }} />
          }
          // Grows with the font size. In large fonts, the link then moves below the field instead of leaving no
          // space for the code.
          style={[styles.field, { flexBasis: 140 * fontScale }]}
        />
        <View style={styles.action}>
          {isChecking ? (
            <Loader loading outline />
          ) : (
            <Link
              label={t(applied ? `${texts}.remove` : `${texts}.apply`)}
              onPress={applied ? remove : apply}
              customStyle
            />
          )}
        </View>
      </View>
      {applied && (
        <Text size="small" style={[styles.applied, fontScale < 1.5 && styles.underField]}>
          {t(`${texts}.couponApply`)}
        </Text>
      )}
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, paddingTop: 8 },
  field: { flexGrow: 1, flexShrink: 1, width: 'auto' },
  action: { justifyContent: 'center', alignItems: 'center', minWidth: 56, height: 48 },
  applied: { color: colors.success[500] },
  // Moves the text up into the space that the field reserves for an error message.
  underField: { marginTop: -24 },
}));
