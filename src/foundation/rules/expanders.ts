import { IconAssets } from '@/components/assets';

/** The arrow of a row that only opens while its status is "active". */
export function getStatus(status: string, isExpanded: boolean) {
  if (status !== 'active') return IconAssets.arrowGrayDown;
  return isExpanded ? IconAssets.arrowOrangeUp_new : IconAssets.Petdropdown;
}

export function getExandOrCollapseSourceByStatus(status: string, isExpanded: boolean) {
  if (status !== 'active') return IconAssets.ic_add_orange;
  return isExpanded ? IconAssets.arrowOrangeUp : IconAssets.ic_down;
}

export function getDropDownIcon(isOpen: boolean) {
  return isOpen ? IconAssets.ic_dropup : IconAssets.ic_down_arrow;
}
