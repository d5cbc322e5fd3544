import { WebPage } from '../webPage';
import type { PdfPageComponent } from './types';

export const PdfPage: PdfPageComponent = ({ uri, title }) => <WebPage source={{ uri }} title={title} />;
