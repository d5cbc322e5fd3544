import { View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfPageComponent } from './types';

export const PdfPage: PdfPageComponent = ({ uri, title, onLoaded, onFailed }) => (
  <View aria-label={title} style={{ flex: 1 }}>
    {/* By default the viewer trusts every server, and shows percentages above the loader of the page. */}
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
