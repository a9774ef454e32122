import { StyleSheet } from 'react-native';

/** The landing pages of the records and the shop tab. */
export const landing = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    padding: 16,
    // The last card clears the tab bar.
    paddingBottom: 110,
    gap: 12,
  },
});
