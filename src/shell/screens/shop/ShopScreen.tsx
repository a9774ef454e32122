/*
 * Draws the shop's landing page: shopSteps become a row of round, captioned pictures, and
 * shopLinks become cards below them. One flag taken from the window's height shrinks the tiles
 * here and is handed to the cards as well. A press reads the persisted state from the store at
 * that moment, without a subscription, so openSignedIn gets the session as it is then and not as
 * it was when the screen was drawn.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Title } from '@/components/core/Title';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { openSignedIn } from '@/foundation/device/webHandOff';
import { TextView } from '@/foundation/primitives';
import { ShopTexts } from '@/foundation/tables/texts/ShopTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { store } from '@/store';
import { LandingPage } from '../LandingPage';
import { LinkCard } from '../LinkCard';
import { shopLinks, shopSteps } from './shopLinks';

/** Tells how the online shop works, and opens it with the user signed in. */
export default function ShopScreen() {
  // The hook redraws on a change of window size: turning a window of 390 by 844 makes this go from
  // false to true. A height of exactly 700 isn't small.
  const isSmall = useWindowDimensions().height < 700;
  useEffect(() => {
    fireAnalyticEvent('Shop_Screen_View');
  }, []);

  // The "of 3" in the pictures' labels is fixed text and has to change along with the number of
  // entries in shopSteps.
  return (
    <LandingPage>
      <Title testID={tID('shop/title')}>{ShopTexts.SHOP_TITLE}</Title>
      <TextView size={15} testID={tID('Shop/title/description')}>
        {ShopTexts.SHOP_DESCRIPTION}
      </TextView>
      <View style={styles.steps}>
        {shopSteps.map(({ picture, caption, name }, index) => (
          <View key={name} style={styles.step}>
            <View style={[styles.tile, isSmall && styles.smallTile]}>
              <Image
                source={picture}
                style={styles.picture}
                resizeMode="contain"
                accessibilityRole="image"
                accessibilityLabel={`Step ${index + 1} of 3 Image ${index + 1}`}
                testID={tID(`shop/${index === 0 ? 'shop_image_1' : `${name}_image`}`)}
              />
            </View>
            <TextView
              size={13}
              align="center"
              color={Theme.colors.text.secondary}
              accessibilityHint={`A description of the ${name} image`}
              testID={tID(`shop/${name}/description`)}
            >
              {caption}
            </TextView>
          </View>
        ))}
      </View>
      {shopLinks.map((link) => (
        <LinkCard
          key={link.title}
          link={link}
          isSmall={isSmall}
          open={(address) => openSignedIn(store.getState().PERSIST_REDUCER, address)}
        />
      ))}
    </LandingPage>
  );
}

/**
 * A radius of 50 is at least half of a tile's width, which is 100 at most, so the square tiles
 * come out as circles.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', gap: 12, marginVertical: 8 },
  step: { flex: 1, gap: 8, alignItems: 'center' },
  tile: {
    width: '100%',
    maxWidth: 100,
    aspectRatio: 1,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.colors.common.shadowBlue,
  },
  smallTile: { maxWidth: 80 },
  picture: { width: '45%', height: '45%' },
});
