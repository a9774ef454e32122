/*
 * Maps route names to loaders that import each screen on demand.
 */
import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {
  Chat: () => import('./chat/Chat'),
  ChatLanding: () => import('./chat/ChatLanding'),
  Home: () => import('./dashboard/Home'),
};
