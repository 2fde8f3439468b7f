// A browser shows PDF files and pages in the same way.
export { WebPage as PdfPage } from './WebPage.web';
