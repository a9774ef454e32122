export { Title as SheetTitle } from './Title';
