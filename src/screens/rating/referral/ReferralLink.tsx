import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import { copyText } from '@/platform/clipboard';

const confirmationMs = 3000;

/** The clinic's link. A tap copies it, and an icon confirms that for a moment. */
export function ReferralLink({ link }: { link: string }) {
  const styles = useStyles();
  const colors = useColors();
  const [isCopied, setIsCopied] = useState(false);

  async function copy() {
    if (isCopied || !(await copyText(link))) return;
    setIsCopied(true);
    setTimeout(() => setIsCopied(false), confirmationMs);
  }

  return (
    <Touchable disabled={isCopied} onPress={copy} style={styles.box}>
      <Text size="small" style={styles.link}>
        {link}
      </Text>
      {isCopied ? (
        <View style={styles.done}>
          <Icon name="check" size={16} color={colors.common.white} />
        </View>
      ) : (
        <Icon name="copy" />
      )}
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: colors.neutral[200],
    borderRadius: 8,
  },
  link: { flex: 1, minWidth: 0, textDecorationLine: 'underline', color: colors.primary[300] },
  done: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.success[300],
  },
}));
