export { openPdf } from '@/platform/openPdf';
