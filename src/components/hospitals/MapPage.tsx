import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

interface MapPageProps {
  html: string;
  onLoad: () => void;
}

/** Shows the page of a map. */
export const MapPage = ({ html, onLoad }: MapPageProps) => (
  <WebView
    originWhitelist={['*']}
    source={{ html }}
    javaScriptEnabled
    bounces={false}
    scrollEnabled={false}
    // Android draws a round-cornered web view only this way.
    androidLayerType="hardware"
    onLoadEnd={onLoad}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
