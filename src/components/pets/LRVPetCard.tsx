import type { ReactNode } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { ContainerView } from '@/foundation/primitives';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { PetPicture } from './PetPicture';
import { PlanBadge } from './PlanBadge';

interface LRVPetCardProps {
  /** In place of the species' drawing. */
  source?: ImageSourcePropType;
  /** The species: "Dog". */
  breed: string;
  /** Stands below the picture, or beside it with `flex-d` "row". */
  description?: ReactNode;
  'flex-d'?: 'row';
  w?: number;
  h?: number;
  /** Fills a frame with round corners; otherwise the whole picture is seen. */
  isRoundedImage?: boolean;
  isPetArchived?: boolean;
  isShowVWPBadge?: boolean;
  /** The access plan's badge in place of the wellness plan's. */
  isShownAccessBadge?: boolean;
  accessLabel?: string;
  accessHint?: string;
}

/** The pet that a form is about. */
export const LRVPetCard = ({
  source,
  breed,
  description,
  'flex-d': direction,
  w = 105,
  h = 100,
  isRoundedImage,
  isPetArchived,
  isShowVWPBadge,
  isShownAccessBadge,
  accessLabel = `${breed} Avatar`,
  accessHint = `Avatar image of ${breed}`,
}: LRVPetCardProps) => (
  <ContainerView flex-d={direction} style={styles.card}>
    <ContainerView>
      <PetPicture
        photo={source}
        species={breed}
        isArchived={isPetArchived}
        resizeMode={isRoundedImage ? 'cover' : 'contain'}
        accessibilityLabel={accessLabel}
        accessibilityHint={accessHint}
        testID={tID(`${breed}-img`)}
        style={[
          { width: pxToPercent(w), height: pxToPercent(h) },
          isRoundedImage ? { borderRadius: pxToPercent(w / 6) } : styles.whole,
        ]}
      />
      {isShowVWPBadge && (
        <ContainerView style={styles.badge}>
          <PlanBadge
            petName={breed}
            isAccess={isShownAccessBadge}
            size={28}
            testID={tID(`${breed}-${isShownAccessBadge ? 'access-plan' : 'vwp'}-img`)}
          />
        </ContainerView>
      )}
    </ContainerView>
    {description}
  </ContainerView>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', gap: pxToPercent(12) },
  whole: { backgroundColor: 'transparent' },
  badge: { position: 'absolute', top: -4, right: -4 },
});
