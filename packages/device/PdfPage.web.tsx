// A browser shows both in the same way.
export { WebPage as PdfPage } from './WebPage.web';
