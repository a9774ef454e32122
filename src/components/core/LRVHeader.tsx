import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { ContainerView, TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVHeaderProps extends NativeStackHeaderProps {
  /** False in the sets that replace the app: their header makes no room for the status bar. */
  isSecureNav: boolean;
}

/** The header of every stack. */
export function LRVHeader({ options, route }: LRVHeaderProps) {
  return (
    <ContainerView h={90} flex-jc="center" flex-ai="center" bg={Theme.colors.background.secondary}>
      <TextView
        size={14}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.lowgray}
        testID={tID('screen/header/title')}
      >
        {options.title ?? route.name}
      </TextView>
    </ContainerView>
  );
}
