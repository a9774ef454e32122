import { FiraSans_400Regular } from '@expo-google-fonts/fira-sans/400Regular';
import { FiraSans_400Regular_Italic } from '@expo-google-fonts/fira-sans/400Regular_Italic';
import { FiraSans_500Medium } from '@expo-google-fonts/fira-sans/500Medium';
import { FiraSans_500Medium_Italic } from '@expo-google-fonts/fira-sans/500Medium_Italic';
import { FiraSans_700Bold } from '@expo-google-fonts/fira-sans/700Bold';
import { FiraSans_700Bold_Italic } from '@expo-google-fonts/fira-sans/700Bold_Italic';
import { Outfit_300Light } from '@expo-google-fonts/outfit/300Light';
import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular';
import { Outfit_500Medium } from '@expo-google-fonts/outfit/500Medium';
import { Outfit_700Bold } from '@expo-google-fonts/outfit/700Bold';
import { Poppins_100Thin } from '@expo-google-fonts/poppins/100Thin';
import { Poppins_300Light } from '@expo-google-fonts/poppins/300Light';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { Poppins_500Medium } from '@expo-google-fonts/poppins/500Medium';
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold';
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold';
import { RobotoSlab_300Light } from '@expo-google-fonts/roboto-slab/300Light';
import { RobotoSlab_500Medium } from '@expo-google-fonts/roboto-slab/500Medium';
import { RobotoSlab_600SemiBold } from '@expo-google-fonts/roboto-slab/600SemiBold';
import { Theme } from './Theme';

/**
 * The keys of both tables are computed from these names, so a family whose string changes in the
 * theme is registered under the new one.
 */
const { fonts } = Theme;

/** Families that the first screens are drawn with, and the file that draws each. */
export const firstFaces = {
  [fonts.PoppinsRegular]: Poppins_400Regular,
  [fonts.PoppinsMedium]: Poppins_500Medium,
  [fonts.PoppinsSemiBold]: Poppins_600SemiBold,
  [fonts.PoppinsBold]: Poppins_700Bold,
  [fonts.GTWalsheimBold]: Outfit_700Bold,
};

/**
 * Families that may arrive after the first screens are drawn. One that those screens need belongs
 * in `firstFaces`, the only table that is waited for. On the web these entries are spread last, so
 * a family named in both tables would take its file from here.
 */
export const otherFaces = {
  [fonts.PoppinsLight]: Poppins_300Light,
  [fonts.PoppinsThin]: Poppins_100Thin,
  [fonts.RobotoMedium]: Poppins_500Medium,
  [fonts.ZillaSlabMedium]: RobotoSlab_500Medium,
  [fonts.ZillaSlabSemiBold]: RobotoSlab_600SemiBold,
  [fonts.Museo_Slab_300]: RobotoSlab_300Light,
  [fonts.Museo_Slab_500_2]: RobotoSlab_500Medium,
  // Outfit has no oblique faces.
  [fonts.GTWalsheimProBold]: Outfit_700Bold,
  [fonts.GTWalsheimProBoldOblique]: Outfit_700Bold,
  [fonts.GTWalsheimProMedium]: Outfit_500Medium,
  [fonts.GTWalsheimProMediumOblique]: Outfit_500Medium,
  [fonts.GTWalsheimProRegular]: Outfit_400Regular,
  [fonts.GTWalsheimProRegularOblique]: Outfit_400Regular,
  [fonts.GTWalsheimProLight]: Outfit_300Light,
  [fonts.GTWalsheimProLightOblique]: Outfit_300Light,
  [fonts.MetaOffcBold]: FiraSans_700Bold,
  [fonts.MetaOffcBoldIta]: FiraSans_700Bold_Italic,
  [fonts.MetaOffcMedi]: FiraSans_500Medium,
  [fonts.MetaOffcMediIta]: FiraSans_500Medium_Italic,
  [fonts.MetaOffcBook]: FiraSans_400Regular,
  [fonts.MetaOffcBookIta]: FiraSans_400Regular_Italic,
  [fonts.MetaOffcNorm]: FiraSans_400Regular,
  [fonts.MetaOffcNormIta]: FiraSans_400Regular_Italic,
};
