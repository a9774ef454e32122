/*
 * Shows the file at the route's path in a web view and puts the file's name in the header, between
 * a back button and a share button. The same path and name go to SharePDF when the user shares.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { WebView } from 'react-native-webview';
import { IconAssets } from '@/components/assets';
import { useSendInPassing } from '@/components/core/useSend';
import { showToast } from '@/components/overlays/showToast';
import { SharePDF } from '@/foundation/device/documents';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { useHeaderAction, type RouteParams } from '@/navigation';

/** A saved document, to read and to pass on. Only iPhones show it here. */
export default function PdfViewer() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, 'PdfViewer'>>();
  const path = params?.path ?? '';
  const name = decodeURIComponent(path.slice(path.lastIndexOf('/') + 1));

  useLayoutEffect(() => navigation.setOptions({ title: name }), [navigation, name]);

  // Both outcomes call end, so a failed share is finished too; it only hands over the message as
  // well.
  const [, share] = useSendInPassing((end) => {
    SharePDF(path, name).then(
      () => end(),
      () => end(tellFailure),
    );
  });

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('pdfViewer/header/left-btn'),
      label: 'Go back',
      hint: 'Returns to previous screen',
    },
    right: {
      icon: IconAssets.shareBlueIcon,
      goTo: () => share(),
      testId: tID('pdfViewer/header/right-btn'),
      label: 'Share',
      hint: 'Tap to hand the document to another app',
    },
  });

  return (
    <WebView
      source={{ uri: path }}
      originWhitelist={['file://*']}
      renderError={() => (
        <TextView size={15} align="center">
          We couldn’t open this document.
        </TextView>
      )}
      testID={tID('pdfViewer/page')}
    />
  );
}

/**
 * Stands below its use, which works because it is read only after a share has failed.
 */
const tellFailure = () => showToast('We couldn’t share this document.');
