import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextView, TouchableView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface ReviewSectionProps {
  title: string;
  editLabel: string;
  editHint?: string;
  editTestID: string;
  onEdit: () => void;
  children: ReactNode;
}

/** A part of the visit under its heading, with the way to change it. */
export const ReviewSection = ({
  title,
  editLabel,
  editHint,
  editTestID,
  onEdit,
  children,
}: ReviewSectionProps) => (
  <View>
    <View style={styles.heading}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        accessibilityRole="header"
        flex-s={1}
      >
        {title}
      </TextView>
      <TouchableView
        style={styles.edit}
        accessibilityRole="button"
        accessibilityLabel={editLabel}
        accessibilityHint={editHint}
        testID={editTestID}
        onPress={onEdit}
      >
        <TextView size={15} font={Theme.fonts.PoppinsSemiBold} color={Theme.colors.text.newBlue}>
          Edit
        </TextView>
      </TouchableView>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  edit: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
