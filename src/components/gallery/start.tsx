/*
 * Registers the gallery once the fonts are loaded, before any text is drawn.
 */
import { registerRootComponent } from 'expo';
import { loadFonts } from '@/foundation/theme/fonts';
import { Gallery } from './Gallery';

loadFonts().then(() => registerRootComponent(Gallery));
