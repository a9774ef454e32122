import type { ScreenLoaders } from '@/navigation/screenLoaders';

export const screens: ScreenLoaders = {};
