import { LRVButton } from '@/components/core/LRVButton';
import { NoticeCard } from '@/components/overlays/NoticeCard';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface EmergencyPopUpModalProps {
  /** Whether the sheet is open. */
  status: boolean;
  /** The system's back button. */
  onClose: () => void;
  onContinue: () => void;
}

/** Sends a pet that can't wait to an emergency hospital, before a visit is booked for it. */
export const EmergencyPopUpModal = ({ status, onClose, onContinue }: EmergencyPopUpModalProps) => (
  <NoticeCard
    visible={status}
    title="Is this an emergency?"
    titleTestID="emergency-popup/modal/title"
    onRequestClose={onClose}
  >
    <TextView
      size={15}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID('emergency-popup/modal/desc')}
    >
      If this is a life-threatening medical emergency, don&apos;t wait. Please contact your local
      veterinary emergency hospital immediately.
    </TextView>
    <LRVButton
      type="bordered"
      title="Continue"
      accessibilityHint="Tap to close this notice"
      testID={tID('emergency-popup/modal/continuebtn')}
      onPress={onContinue}
    />
  </NoticeCard>
);
