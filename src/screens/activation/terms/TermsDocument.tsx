import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BusySign } from '@/components/loader/BusySign';
import { environment } from '@/core/environment';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { makeStyles } from '@/core/theme';
import { PdfPage } from '@/platform/pdfPage';

/** The clinic's terms. Where it has none, or they can't be had, the platform's general ones stand in. */
export function TermsDocument({ address }: { address?: string | null }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isLost, setIsLost] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const isOwn = !isLost && address && isSafeAddress(address);
  const uri = isOwn ? address : environment.activationTermsUrl;

  return (
    <View style={styles.document}>
      <PdfPage
        key={uri}
        uri={uri}
        title={t('auth:accountActivation.termsConfirmation.terms')}
        onLoaded={() => setIsLoading(false)}
        onFailed={() => {
          setIsLost(true);
          setIsLoading(false);
        }}
      />
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.loader]}>
          <BusySign />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  document: {
    flexGrow: 1,
    minHeight: 280,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.neutral[100],
  },
  loader: { alignItems: 'center', justifyContent: 'center' },
}));
