import { WebPage } from '../webPage/index.web';
import type { PdfPageComponent } from './types';

/** Browsers bring a viewer of their own. */
export const PdfPage: PdfPageComponent = ({ uri, title }) => <WebPage source={{ uri }} title={title} />;
