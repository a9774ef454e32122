import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { getExandOrCollapseSourceByStatus } from '@/foundation/rules/expanders';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVTimeslotsAccordianProps {
  heading: string;
  headingTestID: string;
  /** A dot under the heading. */
  indicatorImage?: ImageSourcePropType;
  /** A control in the header that does something else than open the panel. */
  aside?: ReactNode;
  /** Shown while the panel is open. */
  children: ReactNode;
  expandedView: boolean;
  /** Asks the panel's owner to open or close it. */
  onAccordionToggle: () => void;
  accessibilityLabel: string;
  accessibilityHint: string;
  testID: string;
}

/** A panel of a hospital's card whose owner opens and closes it. */
export const LRVTimeslotsAccordian = ({
  heading,
  headingTestID,
  indicatorImage,
  aside,
  children,
  expandedView,
  onAccordionToggle,
  testID,
  ...labels
}: LRVTimeslotsAccordianProps) => (
  <View style={panelStyles.panel}>
    <TouchableView
      accessibilityRole="button"
      aria-expanded={expandedView}
      activeOpacity={1}
      testID={testID}
      style={panelStyles.header}
      onPress={onAccordionToggle}
      {...labels}
    >
      <View style={panelStyles.heading}>
        <TextView
          size={15}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.newBlue}
          testID={headingTestID}
        >
          {heading}
        </TextView>
        {indicatorImage && (
          <Icon
            source={indicatorImage}
            size={12}
            accessible={false}
            testID={tID(`${testID}-indicator-image-gray`)}
          />
        )}
      </View>
      <Icon
        source={getExandOrCollapseSourceByStatus('active', expandedView)}
        size={20}
        accessibilityLabel="active Image"
        accessibilityHint="This is active image"
        testID={tID(`${testID}-plusicon-image-gray`)}
      />
    </TouchableView>
    {/* Beside the header's button, not in it: a button can't hold another one. */}
    {aside && <View style={panelStyles.aside}>{aside}</View>}
    {expandedView && <View style={panelStyles.content}>{children}</View>}
  </View>
);

export const panelStyles = StyleSheet.create({
  panel: { borderTopWidth: 1, borderColor: Theme.colors.common.horizontalGray },
  header: {
    minHeight: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  heading: { flexShrink: 1, gap: 2 },
  aside: { position: 'absolute', top: 2, right: 44 },
  content: { paddingLeft: 16, paddingBottom: 12 },
});
