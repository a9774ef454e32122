import { Theme } from '@/foundation/theme/Theme';

const { borderBlue, shadowBlue } = Theme.colors.common;

/** Route parameters that show the booking wizard's progress in the header, for a step of eight. */
export const wizardProgress = (step: number) => ({
  isMiddleProgressBar: true,
  progressPoints: 8,
  progressValue: step,
  progresbarExtraProps: {
    progressBG: borderBlue,
    constainerBG: shadowBlue,
    constainerH: 12,
    constainerP: 2,
    constainerBR: 30,
  },
});
