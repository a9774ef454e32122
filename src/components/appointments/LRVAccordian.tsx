import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/core/Icon';
import { spokenValue } from '@/components/inputs/spokenValue';
import { TextView, TouchableView } from '@/foundation/primitives';
import { getStatus } from '@/foundation/rules/expanders';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { AppointmentSummary, type AppointmentSummaryProps } from './AppointmentSummary';
import { ConfirmSection, type ConfirmSectionProps } from './ConfirmSection';

interface HeaderProps {
  heading?: string;
  /** Of the heading's letters. */
  size?: number;
  imgIconSource?: ImageSourcePropType;
  imageSize?: number;
  /** A dot and a word below the heading. */
  indicatorImage?: ImageSourcePropType;
  indicatorText?: string;
  /** "active" or any other; chooses the arrow. */
  status?: string;
  /** Ends the test ids. */
  statusColor?: string;
  borderColor?: string;
  customArrowIcon?: ImageSourcePropType;
  headerTextExtraProps?: StyleProp<TextStyle>;
  headerContainerExtraProps?: StyleProp<ViewStyle>;
  testID?: string;
}

interface LRVAccordianProps
  extends
    HeaderProps,
    ConfirmSectionProps,
    Pick<AppointmentSummaryProps, 'onToolTipClick' | 'parentContainerRef'> {
  /** Shown while the card is open. */
  content?: ReactNode;
  /** Without space around the card. */
  typeAccordion?: boolean;
  /** With less space below the card. */
  recordCenterFilter?: boolean;
  /** Opens or closes the card whenever it changes; taps work all the same. */
  expandedView?: boolean;
  onAccordionToggle?: (isExpanded: boolean) => void;
  renderBottomLineExtraStyles?: StyleProp<ViewStyle>;
  shadowContainerViewExtraStyles?: StyleProp<ViewStyle>;
  /** Makes it the card of an upcoming appointment. */
  appointment?: UpcomingAppointment;
  /** Called at each tap, before the card opens or closes. */
  appointmentDetails?: () => void;
  shouldShowConfirmButton?: boolean;
}

/**
 * A heading, or an upcoming appointment, that opens and closes what stands below it. A pet's highlights
 * draw it with a heading; the appointments that pages list are `LRVAppointCards`.
 */
export function LRVAccordian({
  content,
  typeAccordion,
  recordCenterFilter,
  expandedView,
  onAccordionToggle,
  renderBottomLineExtraStyles,
  shadowContainerViewExtraStyles,
  appointment,
  appointmentDetails,
  parentContainerRef,
  onToolTipClick,
  shouldShowConfirmButton,
  ...card
}: LRVAccordianProps) {
  const [isExpanded, setIsExpanded] = useState(Boolean(expandedView));
  const [asked, setAsked] = useState(expandedView);
  if (asked !== expandedView) {
    setAsked(expandedView);
    setIsExpanded(Boolean(expandedView));
  }

  const toggle = () => {
    appointmentDetails?.();
    onAccordionToggle?.(!isExpanded);
    setIsExpanded(!isExpanded);
  };

  return (
    <View style={!typeAccordion && styles.space}>
      <View
        style={[styles.card, recordCenterFilter && styles.tight, shadowContainerViewExtraStyles]}
      >
        {appointment ? (
          <AppointmentSummary
            appointment={appointment}
            heading={card.heading ?? ''}
            isExpanded={isExpanded}
            onToggle={toggle}
            parentContainerRef={parentContainerRef}
            onToolTipClick={onToolTipClick}
            testID={card.testID ?? ''}
          />
        ) : (
          <Header {...card} isExpanded={isExpanded} onToggle={toggle} />
        )}
        {isExpanded && content}
      </View>
      <View style={[styles.line, isExpanded && styles.indented, renderBottomLineExtraStyles]} />
      {shouldShowConfirmButton && <ConfirmSection {...card} />}
    </View>
  );
}

interface ExpandingHeaderProps extends HeaderProps {
  isExpanded: boolean;
  onToggle: () => void;
}

const Header = ({
  heading = '',
  size = 15,
  imgIconSource,
  imageSize = 38,
  indicatorImage,
  indicatorText,
  status = '',
  statusColor = 'gray',
  borderColor = Theme.colors.text.lightGrayBorder,
  customArrowIcon,
  headerTextExtraProps,
  headerContainerExtraProps,
  testID = '',
  isExpanded,
  onToggle,
}: ExpandingHeaderProps) => (
  <TouchableView
    // On phones the header's texts are read one by one.
    accessible={false}
    accessibilityRole="button"
    accessibilityLabel={`Toggle ${heading}`}
    accessibilityHint={`Tap here to toggle ${heading}`}
    aria-expanded={isExpanded}
    {...(indicatorText && spokenValue(indicatorText, `${testID}-status`))}
    testID={testID}
    style={[styles.header, { borderColor }, isExpanded && styles.openHeader]}
    onPress={onToggle}
  >
    {imgIconSource && (
      <Icon
        source={imgIconSource}
        size={imageSize}
        accessibilityLabel="Toggle Image"
        accessibilityHint="This is the image of toggle button"
        testID={tID(`${testID}-icon-image-${statusColor}`)}
      />
    )}
    <View style={[styles.headings, headerContainerExtraProps]}>
      <TextView
        size={size}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.newBlue}
        style={headerTextExtraProps}
        testID={tID(`${testID}-heading-txt-${statusColor}`)}
      >
        {heading}
      </TextView>
      {(indicatorImage || !!indicatorText) && (
        <View style={styles.indicator}>
          {indicatorImage && (
            <Icon
              source={indicatorImage}
              size={12}
              accessibilityLabel="status"
              accessibilityHint={indicatorText}
              testID={tID(`${testID}-indicator-image-${statusColor}`)}
            />
          )}
          {!!indicatorText && (
            <TextView
              size={12}
              flex-s={1}
              id={`${testID}-status`}
              accessibilityLabel={indicatorText}
              accessibilityHint={`Your current status is ${indicatorText}`}
              testID={tID(`${testID}-indicator-txt-${statusColor}`)}
            >
              {indicatorText}
            </TextView>
          )}
        </View>
      )}
    </View>
    <Icon
      source={customArrowIcon ?? getStatus(status, isExpanded)}
      size={30}
      accessibilityLabel={`${status} Image`}
      accessibilityHint={`This is ${status} image`}
      testID={tID(`${testID}-arrowicon-image-${statusColor}`)}
    />
  </TouchableView>
);

const styles = StyleSheet.create({
  space: { marginTop: 12, marginHorizontal: 16 },
  card: {
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  tight: { marginBottom: 4 },
  line: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
  indented: { marginHorizontal: 16 },
  header: {
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  openHeader: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  headings: { flex: 1, gap: 2 },
  indicator: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
