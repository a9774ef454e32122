import type { RouteName } from '@/navigation';

export const DEVELOPER_MENU: readonly { title: string; link: RouteName }[] = [
  { title: 'Environment Switcher', link: 'EnvSwitch' },
  { title: 'Network Logger', link: 'NetworkLogger' },
  { title: 'Push Notification Logger', link: 'PNLogger' },
];

/** Every environment there is; the remote configuration says which of them can be chosen. */
export const ENV_MENU = [
  { title: 'Dev', link: 'dev' },
  { title: 'Int', link: 'int' },
  { title: 'Int3', link: 'int3' },
  { title: 'Staging', link: 'stg' },
  { title: 'Prod', link: 'prod' },
  { title: 'Beta', link: 'beta' },
  { title: 'Maintenance', link: 'maintenance' },
  { title: 'Unit Test', link: 'unitTest' },
  { title: 'Mock', link: 'mock' },
] as const;
