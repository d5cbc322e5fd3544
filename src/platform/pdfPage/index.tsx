import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfPageComponent } from './types';

export const PdfPage: PdfPageComponent = ({ uri, title, onLoaded, onFailed }) => (
  <View aria-label={title} style={{ flex: 1 }}>
    {/* Unless told otherwise it trusts every server, and writes percentages over the loader of the page. */}
    <Pdf
      source={{ uri }}
      trustAllCerts={false}
      onLoadComplete={onLoaded}
      onError={onFailed}
      renderActivityIndicator={() => <></>}
      style={{ flex: 1 }}
    />
  </View>
);
