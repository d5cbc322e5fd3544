import { TapBeside } from 'kairu-app-components/shared';
import { useWindowDimensions, View } from 'react-native';
import { makeStyles } from '@/core/theme';
import { Document } from '../../document/Document';
import { canOpen } from './canOpen';
import { GrowingLayer } from './GrowingLayer';
import { PreviewBar } from './PreviewBar';
import type { AttachmentPreviewState } from './types';
import type { useDownload } from './useDownload';

type Props = AttachmentPreviewState & { onClose: () => void } & ReturnType<typeof useDownload>;

/** A document in a card, on top of the dimmed screen. */
export function PdfPreview({ show, file, onClose, download, isDownloading }: Props) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  return (
    <GrowingLayer isVisible={show} label={file.name} background="rgba(0, 0, 0, .7)" onRequestClose={onClose}>
      <View style={styles.screen}>
        <TapBeside onPress={onClose} />
        <View style={styles.card}>
          <PreviewBar
            file={file}
            name={file.name}
            color="#000"
            isDownloading={isDownloading}
            onDownload={download}
            onClose={onClose}
          />
          <Document
            uri={(canOpen(file) && file.uri) || ''}
            title={file.name ?? ''}
            style={{ height: height - 154, marginHorizontal: 16 }}
          />
        </View>
      </View>
    </GrowingLayer>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, justifyContent: 'center' },
  card: { paddingBottom: 16, backgroundColor: colors.common.white },
}));
