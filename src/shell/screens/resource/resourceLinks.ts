import { IconAssets } from '@/components/assets';
import { settings } from '@/foundation/settings';
import { ResourceTexts } from '@/foundation/tables/texts/ResourceTexts';
import type { PageLink } from '../LinkCard';

/** Pages of the chain's public site. */
export const resourceLinks: PageLink[] = [
  {
    title: 'Know before you go',
    description: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_1,
    picture: IconAssets.icon_reason_checkup,
    label: 'Know before you go',
    hint: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_1,
    tag: 'Know_Before_You_Go_Click',
    address: settings.visitPreparation,
    ids: {
      card: 'resource/know_before_you_go',
      picture: 'RESOURCE_image',
      title: 'shop/RESOURCE_now/link',
      icon: 'shop/RESOURCE_now/external_link_icon',
      description: 'shop/RESOURCE_now/external_link/description',
    },
  },
  {
    title: 'Petcare handouts',
    description: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_2,
    picture: IconAssets.ic_exam_icon,
    label: 'Petcare handouts',
    hint: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_2,
    tag: 'Petcare_Handouts_Click',
    address: settings.handouts,
    ids: {
      card: 'resource/Petcare_handouts_Section',
      picture: 'shop/view_cart/image',
      title: 'shop/view_cart/link',
      icon: 'shop/view_cart/external_link_icon',
      description: 'shop/view_cart/description',
    },
  },
  {
    title: 'Health resources',
    description: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_3,
    picture: IconAssets.ic_care,
    label: 'Health resources',
    hint: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_3,
    tag: 'Health_Resources_Click',
    address: settings.healthResources,
    ids: {
      card: 'resource/Health_resources_Section',
      picture: 'orders_image',
      title: 'shop/orders/link',
      icon: 'shop/orders/external_link_icon',
      description: 'shop/orders/description',
    },
  },
  {
    title: 'Blog',
    description: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_4,
    picture: IconAssets.notesIcon,
    label: 'Blog',
    hint: ResourceTexts.RESOURCE_IMAGE_DESCRIPTION_4,
    tag: 'Blog_Click',
    address: settings.blog,
    ids: {
      card: 'resource/Blog_Section',
      picture: 'orders_image',
      title: 'resource/blog/link',
      icon: 'shop/orders/external_link_icon',
      description: 'shop/orders/description',
    },
  },
];
