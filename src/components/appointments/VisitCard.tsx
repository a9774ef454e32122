import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { CopyText } from '@/components/core/CopyText';
import { LRVIcons } from '@/components/core/LRVIcons';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** The frame around a part of the visit. */
export const VisitCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

interface RowIconProps {
  icon: ImageSourcePropType;
  label: string;
  testID?: string;
}

/** An icon as high as the line it begins, on tablets too. */
export const RowIcon = ({ icon, label, testID = 'login/guest-mpin-img' }: RowIconProps) => (
  <View style={styles.icon}>
    <LRVIcons iconName={icon} accessibilityLabel={label} testID={tID(testID)} />
  </View>
);

interface VisitRowProps {
  icon: ImageSourcePropType;
  iconLabel: string;
  text: string;
  /** What a screen reader says for the text. */
  spoken?: string;
  /** What a long press copies, when that is not the text. */
  copied?: string;
  isStrong?: boolean;
  testID?: string;
  iconTestID?: string;
  /** Below the text. */
  children?: ReactNode;
}

/** One fact of the visit, behind its icon. */
export const VisitRow = ({
  icon,
  iconLabel,
  text,
  spoken,
  copied,
  isStrong,
  testID = 'schedule/aeverythinglookok/screen/hospitalname',
  iconTestID,
  children,
}: VisitRowProps) => (
  <View style={styles.row}>
    <RowIcon icon={icon} label={iconLabel} testID={iconTestID} />
    <View style={styles.text}>
      <CopyText
        copied={copied}
        accessibilityLabel={spoken}
        size={15}
        font={isStrong ? Theme.fonts.PoppinsBold : Theme.fonts.PoppinsRegular}
        color={Theme.colors.text.secondary}
        testID={tID(testID)}
      >
        {text}
      </CopyText>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    gap: 12,
    padding: 14,
  },
  icon: { width: 24, height: 24 },
  row: { flexDirection: 'row', gap: 12 },
  text: { flex: 1, minWidth: 0 },
});
