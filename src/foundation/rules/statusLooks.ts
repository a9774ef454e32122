/*
 * Maps words from the service to the colours and icons that the app shows for them. Preventive
 * care yields a single colour, while a lab evaluation selects one shared record of background,
 * text colour and icon, so the three getters agree for the same word. Words without an entry fall
 * back to a neutral look.
 */
import { IconAssets } from '@/components/assets';
import { careLooks } from '@/foundation/theme/careLooks';
import { Theme } from '@/foundation/theme/Theme';

const { background, common, text } = Theme.colors;

/** The colour of a pet's preventive care, from the service's colour word. */
export function getStatusColor(word: string | null | undefined) {
  // Keys are matched exactly, so "Green" with a capital gets the unknown mark, as null does.
  const colors: Record<string, string> = {
    green: careLooks.good.mark,
    yellow: careLooks.soon.mark,
    orange: careLooks.overdue.mark,
  };
  return colors[word ?? ''] ?? careLooks.unknown.mark;
}

const icons = IconAssets.lab_results;
/**
 * These pairs are spread into several entries below, so changing one recolours each result that
 * uses it: `blue` serves both positive and negative.
 */
const gray = { background: background.hospitalShadowGray, text: common.stongGray };
const blue = { background: common.shadowBlue, text: text.newBlue };
const yellow = { background: common.lightYellow, text: text.YellowStrong };

/** How the evaluation of a lab result looks. */
const evaluations: Record<string, { background: string; text: string; icon: number }> = {
  '': { ...gray, icon: icons.grey_close },
  normal: { background: background.sendClientID, text: background.stongGreen, icon: icons.normal },
  positive: { ...blue, icon: icons.positive },
  negative: { ...blue, icon: icons.negative },
  'above normal': { ...yellow, icon: icons.above_below_normal },
  'below normal': { ...yellow, icon: icons.above_below_normal },
  abnormal: { background: common.lightRed, text: text.redBold, icon: icons.abnormal },
  'could not be evaluated': { ...gray, icon: icons.grey_warning },
  unknown: { ...gray, icon: icons.grey_dot },
};

/**
 * Case and outer blanks don't matter: " Above Normal " finds "above normal". An unlisted word gets
 * `icons.grey`, not the dot of "unknown".
 */
const looksOf = (evaluation: string | null | undefined) =>
  evaluations[(evaluation ?? '').trim().toLowerCase()] ?? { ...gray, icon: icons.grey };

export const getEvaluationBGColor = (evaluation?: string | null) => looksOf(evaluation).background;
export const getEvaluationTextColor = (evaluation?: string | null) => looksOf(evaluation).text;
export const getEvaluationIcon = (evaluation?: string | null) => looksOf(evaluation).icon;
