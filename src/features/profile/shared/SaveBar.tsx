import type { ComponentProps } from 'react';
import { IconAssets } from '@/components/assets';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { useIsHeld } from '@/components/core/useHold';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';

/** How long the button says "Saved", in milliseconds. */
export const SAVED_SHOWS_FOR = 2000;

interface SaveBarProps {
  progress?: 'saving' | 'saved';
  cancel: Pick<ComponentProps<typeof LRVButton>, 'accessibilityHint' | 'onPress' | 'testID'>;
  save: ComponentProps<typeof ContinueButton>;
  /** Hint and test id of the button while it says "Saved". */
  saved: Pick<ComponentProps<typeof LRVButton>, 'accessibilityHint' | 'testID'>;
}

/** Ends a form of the account: leave it, or save it and see that it is saved. */
export function SaveBar({ progress, cancel, save, saved }: SaveBarProps) {
  const isHeld = useIsHeld();
  useAnnouncement(progress === 'saved' && 'Saved');
  return (
    <ButtonRow>
      <LRVButton
        {...cancel}
        type="borderOnlyShadowBlue"
        title={SettingsTexts.CANCEL}
        height={42}
        disabled={isHeld}
        testID={tID(cancel.testID)}
      />
      {progress === 'saved' ? (
        <LRVButton
          {...saved}
          type="disabledWithShadowGreenFilled"
          title={SettingsTexts.SAVE}
          height={48}
          iconSrc={IconAssets.success_Icon}
          iconPosition="right"
          paddingLeft={8}
          disabled
          testID={tID(saved.testID)}
        />
      ) : (
        <ContinueButton {...save} isWaiting={progress === 'saving'} testID={tID(save.testID)} />
      )}
    </ButtonRow>
  );
}
