/** Keeps the screen lit while the calling component is mounted. */
export { useKeepAwake } from 'expo-keep-awake';
