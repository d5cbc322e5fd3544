import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfPageComponent } from './types';

export const PdfPage: PdfPageComponent = ({ uri, title }) => (
  <View aria-label={title} style={{ flex: 1 }}>
    {/* Unless told otherwise it trusts every server. */}
    <Pdf source={{ uri }} trustAllCerts={false} style={{ flex: 1 }} />
  </View>
);
