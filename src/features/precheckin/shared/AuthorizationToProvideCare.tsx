import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { lazyView } from '@/components/core/lazyView';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useTrace } from '@/platform/performance';

const HtmlText = lazyView(() => import('./HtmlText'));

/** The text appears after so many milliseconds. */
const APPEARS_AFTER = 2000;
/** A text that is scrolled to so many points before its end counts as read. */
const NEAR_END = 20;

interface AuthorizationToProvideCareProps {
  /** HTML */
  text: string | undefined;
  /** The pet whose check-in the client has to agree to. */
  petName?: string;
  /** Left out where the client has agreed already, and only reads the text again. */
  onAgree?: () => void;
  /** "No, go back" or "OK" */
  onCloseModal: () => void;
  /** False shows the text at once. */
  isLoading?: boolean;
  /** The client may agree without having read it to its end. */
  initialEnabledState?: boolean;
}

/** What a sheet shows before the check-in: a long text, and "Yes, I agree" for those who have read it. */
export function AuthorizationToProvideCare({
  text,
  petName = 'your pet',
  onAgree,
  onCloseModal,
  isLoading = true,
  initialEnabledState = false,
}: AuthorizationToProvideCareProps) {
  const [isShown, setIsShown] = useState(!isLoading);
  const [isRead, setIsRead] = useState(initialEnabledState);
  const measured = useRef({ window: 0, text: Infinity, above: 0 });

  useTrace('ATPC');
  useEffect(() => {
    fireAnalyticEvent('Pre_check_ATPC_Screen');
    // Loaded ahead. Should that fail, it's loaded again when the text shows.
    HtmlText.load().catch(() => undefined);
    const timer = setTimeout(() => setIsShown(true), APPEARS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const measure = (lengths: Partial<typeof measured.current>) => {
    const { window, text, above } = Object.assign(measured.current, lengths);
    if (window + above >= text - NEAR_END) setIsRead(true);
  };

  return (
    <View style={styles.sheet}>
      <Title size={20} align="center" testID={tID('ATPC/title-txt')}>
        {PrecheckinTexts.AuthorizationToProvideCare}
      </Title>
      {onAgree && (
        <TextView
          size={14}
          align="center"
          color={Theme.colors.text.secondary}
          testID={tID('ATPC/review-agree-txt')}
          style={styles.review}
        >
          {`Please review and agree to continue ${petName}'s pre-check.`}
        </TextView>
      )}
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        tabIndex={0}
        onLayout={({ nativeEvent }) => measure({ window: nativeEvent.layout.height })}
        onScroll={({ nativeEvent }) => measure({ above: nativeEvent.contentOffset.y })}
        testID={tID('ATPC/scrollView/licenseInfo')}
        style={[styles.box, { height: onAgree ? 370 : 490 }]}
      >
        {isShown ? (
          !!text && (
            <HtmlText
              html={text}
              width={TEXT_WIDTH}
              style={styles.text}
              onLayout={({ nativeEvent }) => measure({ text: nativeEvent.layout.height })}
              testID={tID('ATPC/details-txt')}
            />
          )
        ) : (
          <ActivityIndicator
            size="small"
            color={Theme.colors.text.orange}
            accessibilityLabel="Loading"
            style={styles.spinner}
          />
        )}
      </ScrollView>
      {onAgree ? (
        <>
          <ContinueButton
            title={PrecheckinTexts.AGREE}
            enabled={isRead}
            accessibilityHint={
              isRead ? 'Tap to begin the pre-check' : 'Read the text to its end first'
            }
            testID={tID('ATPC/agree-cta')}
            onPress={onAgree}
          />
          <LRVButton
            type="borderOnlyShadowBlue"
            title={PrecheckinTexts.REJECT}
            height={40}
            accessibilityHint="Tap to leave the pre-check"
            testID={tID('ATPC/back-cta')}
            onPress={onCloseModal}
          />
        </>
      ) : (
        <ContinueButton
          title="OK"
          accessibilityHint="Tap to close the text"
          testID={tID('ATPC/OK-cta')}
          onPress={onCloseModal}
        />
      )}
    </View>
  );
}

const TEXT_WIDTH = 308;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: 12, paddingTop: 12 },
  review: { paddingHorizontal: 24 },
  // The box shrinks on a low screen.
  box: { flexGrow: 0, borderRadius: 10, backgroundColor: Theme.colors.background.primary },
  text: { padding: 16 },
  spinner: { marginTop: 16 },
});
