import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CopyText } from '@/components/core/CopyText';
import { LRVIcons } from '@/components/core/LRVIcons';
import { useSheet } from '@/components/overlays/useSheet';
import { TouchableView } from '@/foundation/primitives';
import { visitKind, visitKindIcons } from '@/foundation/rules/appointments';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { UpcomingAppointment } from '@/store/appointments/types';
import { RowIcon } from './VisitCard';
import { VisitKindTip } from './VisitKindTip';

interface VisitKindRowProps extends Pick<
  ComponentProps<typeof CopyText>,
  'accessibilityHint' | 'accessibilityLabel'
> {
  visit: Pick<UpcomingAppointment, 'VisitModeID' | 'IsDropOff'>;
  infoTestID?: string;
  closeTestID?: string;
}

/** Whether the client stays with the pet, and a button that tells more about it. */
export function VisitKindRow({
  visit,
  infoTestID = tID('everything_looks_ok/info_tooltip_btn'),
  closeTestID = 'gotit-btn',
  ...spoken
}: VisitKindRowProps) {
  const { sheet, openSheet, closeSheet } = useSheet<'tip'>();
  const kind = visitKind(visit);

  return (
    <View style={styles.row}>
      <RowIcon icon={visitKindIcons[kind]} label={kind} />
      <CopyText
        size={15}
        color={Theme.colors.text.secondary}
        testID={tID('everything_looks_ok/indicate_appointment_type_text')}
        {...spoken}
      >
        {kind}
      </CopyText>
      <TouchableView
        style={styles.info}
        accessibilityRole="button"
        accessibilityLabel="Visit type."
        accessibilityHint="Tap for more information."
        testID={infoTestID}
        onPress={() => openSheet('tip')}
      >
        <View style={styles.infoIcon}>
          <LRVIcons
            iconName={IconAssets.ic_info_dark}
            testID={tID('evrty_thing_loks_ok/info_tooltip_icond')}
          />
        </View>
      </TouchableView>
      <VisitKindTip
        visible={sheet === 'tip'}
        kind={kind}
        onClose={closeSheet}
        testID={closeTestID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // As large as a finger, in a row no higher than the others.
  info: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
  infoIcon: { width: 17, height: 17 },
});
