import { StyleSheet, View } from 'react-native';
import { BulletList } from '@/components/core/BulletList';
import { PhoneLink } from '@/components/core/PhoneLink';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';
import { LoginTexts } from '@/foundation/tables/texts/LoginTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LoginHelpSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** For a user who has forgotten the user name. */
export const LoginHelpSheet = ({ visible, onClose }: LoginHelpSheetProps) => (
  <LRVBottomSheet
    visible={visible}
    title={LoginTexts.NEED_HELP_FINDING_USERNAME}
    backDrop={onClose}
    isShowHomeIndicator
  >
    <View style={styles.content}>
      <Title>{LoginTexts.NEED_HELP_FINDING_USERNAME}</Title>
      <TextView size={15} color={Theme.colors.text.secondary}>
        {LoginTexts.NO_PROBLEM_HERE}
      </TextView>
      <BulletList
        items={[
          { text: LoginTexts.TRY_USING_THE_EMAIL },
          { text: LoginTexts.TRY_USING_A_USERNAME },
        ]}
      />
      <TextView size={15} color={Theme.colors.text.secondary}>
        {LoginTexts.STILL_STUMPED_GIVE_US}
        <PhoneLink number={LoginTexts.HELP_LINE_NUMBER} testID={tID('meridor-alert/modal/close')} />
      </TextView>
    </View>
  </LRVBottomSheet>
);

const styles = StyleSheet.create({ content: { gap: 16 } });
