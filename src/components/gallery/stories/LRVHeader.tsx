/*
 * Feeds LRVHeader options and route params written by hand instead of taking them from a
 * navigator; each story differs in its title and params.
 */
import type { ComponentProps } from 'react';
import { IconAssets } from '@/components/assets';
import type { HeaderParams } from '@/components/contracts';
import { LRVHeader } from '@/components/core/LRVHeader';
import { Theme } from '@/foundation/theme/Theme';

const { common } = Theme.colors;
const back = { icon: IconAssets.ic_header_left, goTo: 'back', testId: 'left' } as const;
const close = { icon: IconAssets.closeIconDetails, goTo: 'Home', testId: 'right' } as const;

/**
 * The cast lets a partial object pass as the full props. Only the title, the route name and the
 * params are given, so a header that reads any other prop gets undefined here.
 */
const header = (title: string, params: HeaderParams = {}) => (
  <LRVHeader
    {...({ options: { title }, route: { name: 'Home', params } } as ComponentProps<
      typeof LRVHeader
    >)}
  />
);

export const TitleAlone = () => header('Contact Lorvane');

export const Back = () => header('Need help with your password?', { action: { left: back } });

/**
 * Step 3 of 8. Spreading close into a new object adds exitModal without changing the shared
 * constant.
 */
export const WizardThatAsksBeforeClosing = () =>
  header('Schedule an appointment', {
    action: { left: back, right: { ...close, exitModal: true } },
    isMiddleProgressBar: true,
    progressPoints: 8,
    progressValue: 3,
    progresbarExtraProps: {
      progressBG: common.borderBlue,
      constainerBG: common.shadowBlue,
      constainerH: 12,
      constainerP: 2,
      constainerBR: 30,
    },
  });
