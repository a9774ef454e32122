/*
 * Stacks an optional banner, the icon, the title with its mark, the content and an optional
 * button. It keeps no state: a press goes through `LRVButton` straight to `action.onClick`. The
 * icon is taken out of the flow and hangs over the top edge of the body, so whatever encloses a
 * card without a banner has to leave room above it. The parts that can be tested get ids that
 * begin with the card's `testID`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ImageView, TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { DecorativeImageView } from './DecorativeImageView';
import { LRVButton } from './LRVButton';

/**
 * What is not picked out by name in the component ends up in `spoken`, which is spread on the
 * icon; a new prop has to be picked out there too, or it lands on the picture.
 */
interface LRVCardProps {
  title: string;
  titleFont?: string;
  titleFontSize?: number;
  /** A small mark after the title, such as "TM". */
  tradeMark?: string;
  /** Half of it stands out above the card's body. */
  iconSrc: ImageSourcePropType;
  /**
   * This and the hint describe the icon, not the card, and are left unused when `makeAccessibile`
   * is false.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** False for an icon that screen readers pass over. */
  makeAccessibile?: boolean;
  /** A picture above everything. */
  imgBannerSrc?: ImageSourcePropType;
  /**
   * Placed between the title and the button, with the body's gap of 8 around it.
   */
  content?: ReactNode;
  /** The button below. */
  action?: Pick<
    ComponentProps<typeof LRVButton>,
    'accessibilityHint' | 'iconPosition' | 'iconSrc' | 'title' | 'type'
  > & {
    onClick: () => void;
    /**
     * Side margins of the button; absent or 0 gives 43.
     */
    marginLeft?: number;
    marginRight?: number;
  };
  /**
   * "offer" gives "offer/icon-img", "offer/title-txt" and "offer/action-btn", for example.
   */
  testID: string;
}

/** The body of a card or a dialog: icon, title, content and a button. */
export function LRVCard({
  title,
  titleFont = Theme.fonts.PoppinsMedium,
  titleFontSize = 17,
  tradeMark,
  iconSrc,
  makeAccessibile = true,
  imgBannerSrc,
  content,
  action,
  testID,
  ...spoken
}: LRVCardProps) {
  // Shared by the spoken and the decorative icon, so both have the same place, size and test id.
  const icon = {
    source: iconSrc,
    resizeMode: 'contain',
    style: styles.icon,
    testID: `${testID}/icon-img`,
  } as const;
  const color = Theme.colors.text.secondary;
  return (
    <View>
      {imgBannerSrc && (
        <>
          <ImageView
            source={imgBannerSrc}
            resizeMode="cover"
            style={styles.banner}
            accessibilityLabel={`${title} Banner Image`}
            accessibilityHint={`This is the banner image showing for ${title}`}
            testID={`${testID}/banner-img`}
          />
          <View style={styles.bannerEnd} />
        </>
      )}
      <View style={styles.body}>
        {makeAccessibile ? (
          <ImageView {...icon} accessibilityRole="image" {...spoken} />
        ) : (
          <DecorativeImageView {...icon} />
        )}
        <View style={styles.title}>
          <TextView
            size={titleFontSize}
            font={titleFont}
            align="center"
            color={color}
            flex-s={1}
            testID={`${testID}/title-txt`}
          >
            {title}
          </TextView>
          {!!tradeMark && (
            <TextView
              size={11}
              font={Theme.fonts.PoppinsMedium}
              color={color}
              testID={`${testID}/trade-mark-txt`}
            >
              {tradeMark}
            </TextView>
          )}
        </View>
        {content}
        {action && (
          <View
            style={{
              marginTop: 8,
              marginLeft: action.marginLeft || 43,
              marginRight: action.marginRight || 43,
            }}
          >
            <LRVButton
              type={action.type}
              title={action.title}
              iconSrc={action.iconSrc}
              iconPosition={action.iconPosition}
              accessibilityHint={action.accessibilityHint}
              testID={`${testID}/action-btn`}
              onPress={action.onClick}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Half of 77, 38.5, lies above the body and the other half inside it. The body's top padding of 50
 * therefore leaves 11.5 between icon and title; a larger icon needs more padding. Below a banner,
 * the upper half covers the strip of 10 and the last 28.5 of the picture.
 */
const ICON = 77;

const styles = StyleSheet.create({
  banner: { width: '100%', height: 140, flexGrow: 0 },
  bannerEnd: { height: 10, backgroundColor: Theme.colors.background.primary },
  body: { paddingTop: 50, gap: 8 },
  icon: {
    position: 'absolute',
    top: -ICON / 2,
    alignSelf: 'center',
    width: ICON,
    height: ICON,
  },
  title: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 12 },
});
