import { Touchable } from 'kairu-app-components/shared';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/assets/kit/Icon';
import { BusySign } from '../../loader/BusySign';
import { Text } from '../../text/Text';
import { canOpen } from './canOpen';
import { GrowingLayer } from './GrowingLayer';
import { PreviewBar } from './PreviewBar';
import type { AttachmentPreviewState, PreviewItem } from './types';
import type { useDownload } from './useDownload';

type Props = AttachmentPreviewState & { onClose: () => void } & ReturnType<typeof useDownload>;

const white = '#fff';

/** Pictures to swipe through, each as large as the screen. */
export function ImageGallery({ show, onClose, ...gallery }: Props) {
  return (
    <GrowingLayer isVisible={show} label={gallery.file.name} background="#000" onRequestClose={onClose}>
      <Pictures key={`${gallery.index}/${gallery.file.key}`} {...gallery} onClose={onClose} />
    </GrowingLayer>
  );
}

function Pictures({ index = 0, images, onClose, download, isDownloading }: Omit<Props, 'show'>) {
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const strip = useRef<ScrollView>(null);
  const [currentIndex, setCurrentIndex] = useState(index);
  const [height, setHeight] = useState(0);
  const current = images[currentIndex] ?? {};

  return (
    <View style={{ flex: 1, paddingTop: insets.top, paddingBottom: insets.bottom }}>
      <PreviewBar
        file={current}
        name={current.haveName ? current.name : undefined}
        color={white}
        isDownloading={isDownloading}
        onDownload={download}
        onClose={onClose}
      />
      <ScrollView
        ref={strip}
        horizontal
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // Keeps the current picture in view, also after the phone was rotated.
        onContentSizeChange={() => strip.current?.scrollTo({ x: currentIndex * width, animated: false })}
        onScroll={({ nativeEvent }) => setCurrentIndex(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {images.map((image, number) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two files can have the same id, and their order is fixed.
          <View key={number} style={[styles.frame, { width, height }]}>
            <Picture image={image} />
          </View>
        ))}
      </ScrollView>
      <Text style={styles.currentIndex}>{`${currentIndex + 1}/${images.length}`}</Text>
    </View>
  );
}

function Picture({ image }: { image: PreviewItem }) {
  const { t } = useTranslation();
  const [step, setStep] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (!canOpen(image)) return <Icon name="image" size={48} color={white} />;
  if (step === 'failed') {
    return (
      <Touchable onPress={() => setStep('loading')} style={styles.failed}>
        <Icon name="image" size={48} color={white} />
        <Text face="bold" style={{ color: white }}>
          {t('controls:tryAgain')}
        </Text>
      </Touchable>
    );
  }
  return (
    <>
      {step === 'loading' && <BusySign isOnDark style={styles.loader} />}
      <Image
        source={{ uri: image.uri }}
        aria-label={image.name}
        resizeMode="contain"
        onLoad={() => setStep('loaded')}
        onError={() => setStep('failed')}
        style={styles.picture}
      />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  failed: { alignItems: 'center', gap: 16, padding: 16 },
  loader: { position: 'absolute' },
  picture: { width: '100%', height: '100%' },
  currentIndex: { paddingVertical: 16, textAlign: 'center', color: white },
});
