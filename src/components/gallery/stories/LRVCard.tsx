/*
 * Shows the card once with an icon and an action, once with a banner and neither action nor label.
 * Both share the same content.
 */
import { View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { LRVCard } from '@/components/core/LRVCard';
import { TextView } from '@/foundation/primitives';

const content = (
  <TextView size={13} align="center">
    As a member, you have access to petcare advice at any time of the day.
  </TextView>
);

export const Plain = () => (
  <View style={{ paddingTop: 40 }}>
    <LRVCard
      title="Care Talk"
      tradeMark="TM"
      iconSrc={IconAssets.ic_chat_with_vet}
      accessibilityLabel="Care Talk Icon"
      content={content}
      action={{ title: 'Start chatting', type: 'bordered', onClick: () => undefined }}
      testID="card"
    />
  </View>
);

/**
 * The ® is part of this title, whereas the plain card hands its mark over as `tradeMark`. The long
 * name tests the wrapping.
 */
export const WithBanner = () => (
  <LRVCard
    title="Vantory Wellness Plans® for Sir Barksalot the Third"
    imgBannerSrc={ImageAssets.dog_header}
    iconSrc={ImageAssets.vwp_promo}
    makeAccessibile={false}
    content={content}
    testID="card"
  />
);
