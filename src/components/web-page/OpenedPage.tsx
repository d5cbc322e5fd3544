import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { WebPage } from '@/platform/webPage';
import { BusySign } from '../loader/BusySign';
import { Unreachable } from '../page/Unreachable';
import { mayOpenInFrame } from './mayOpenInFrame';

type Props = { address: string; isPrivate?: boolean };

/** An external web page inside the app, with a loader and a retry button. */
export function OpenedPage({ address, isPrivate }: Props) {
  const [step, setStep] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (step === 'failed') return <Unreachable onRetry={() => setStep('loading')} />;
  return (
    <View style={styles.fill}>
      <WebPage
        source={{ uri: address }}
        title={ThemeAssets.appName}
        isPrivate={isPrivate}
        mayOpen={mayOpenInFrame}
        // A page that has failed to load triggers this event, too.
        onLoadEnd={() => setStep((before) => (before === 'failed' ? before : 'loaded'))}
        onFailed={() => setStep('failed')}
      />
      {step === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.loader]} pointerEvents="none">
          <BusySign />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, loader: { justifyContent: 'center' } });
