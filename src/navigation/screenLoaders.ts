import type { ComponentType } from 'react';

/** Screens by the component name of the route table, each loaded when it is first opened. */
export type ScreenLoaders = Record<string, () => Promise<{ default: ComponentType }>>;
