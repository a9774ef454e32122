import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { CallCustomerService } from '@/components/core/CallCustomerService';
import { CardButton } from '@/components/core/CardButton';
import { LRVButton } from '@/components/core/LRVButton';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { useReconnect } from '@/components/core/useReconnect';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView } from '@/foundation/primitives';
import { settings } from '@/foundation/settings';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';

interface SearchResultFailedProps {
  /** With a title of its own the view offers no help beyond its message. */
  title?: string;
  message?: string;
  onRetry?: () => void;
}

/** No hospital was found. */
export function SearchResultFailed({
  title,
  message = HomeTexts.PLEASE_TRY_YOUR_SEARCH_AGAIN,
  onRetry,
}: SearchResultFailedProps) {
  const isFocused = useIsFocused();
  useReconnect(onRetry);
  useAnnouncement(isFocused && message);
  useEffect(() => {
    if (isFocused) fireAnalyticEvent('View_Locations_Noresults');
  }, [isFocused]);

  return (
    <View style={styles.view}>
      <ImageView
        source={ImageAssets.sad_puppy}
        resizeMode="contain"
        accessibilityRole="image"
        accessibilityLabel="Sad Dog illustration"
        testID="download-icon-img"
        style={styles.picture}
      />
      <TextView
        size={22}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        align="center"
        accessibilityLabel={title ?? 'Oh no! Something’s not quite right'}
      >
        {title ?? HomeTexts.OH_NO_SOMTHING_IS_NOT}
      </TextView>
      <TextView size={15} color={Theme.colors.text.secondary} align="center">
        {message}
      </TextView>
      {!title && (
        <View style={styles.buttons}>
          {onRetry && (
            <LRVButton
              type="borderOnlyShadowOrange"
              title="Try again"
              height={41}
              accessibilityHint="Tap to search again."
              onPress={onRetry}
            />
          )}
          <CallCustomerService />
          <CardButton
            type="buttonWithBlueIcon"
            title={HomeTexts.REPORT_AN_ISSUE}
            iconSrc={IconAssets.reportIssue}
            accessibilityLabel="Report an issue."
            accessibilityHint="Tap to report an issue."
            testID={tID('createAccount/verifyIDFailed/customer-service-btn')}
            onPress={() => openLink(settings.contactPage)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 12, paddingVertical: 16 },
  picture: { width: 220, height: 160, flexGrow: 0 },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 12 },
});
