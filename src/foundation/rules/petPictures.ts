import type { ImageRequireSource } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import type { PetItem } from '@/store/home/types';

export type Picture = ImageRequireSource | { uri: string | undefined };

const speciesPictures: Record<string, { icon: ImageRequireSource; image: ImageRequireSource }> = {
  dog: { icon: IconAssets.dogIcon, image: ImageAssets.add_pet.dog },
  bird: { icon: IconAssets.birdIcon, image: ImageAssets.add_pet.bird },
  cat: { icon: IconAssets.catIcon, image: ImageAssets.add_pet.cat },
  spider: { icon: IconAssets.spiderIcon, image: ImageAssets.add_pet.spider },
  ferret: { icon: IconAssets.ferretIcon, image: ImageAssets.add_pet.ferret },
  'guinea pig': { icon: IconAssets.guineaPigIcon, image: ImageAssets.add_pet.guineapig },
  pig: { icon: IconAssets.pigIcon, image: ImageAssets.add_pet.pig },
  rabbit: { icon: IconAssets.rabbitIcon, image: ImageAssets.add_pet.rabbit },
  reptile: { icon: IconAssets.reptileIcon, image: ImageAssets.add_pet.reptile },
  rodent: { icon: IconAssets.rodentIcon, image: ImageAssets.add_pet.rodent },
  mouse: { icon: IconAssets.rodentIcon, image: ImageAssets.add_pet.rodent },
  'pocket pets': { icon: IconAssets.rodentIcon, image: ImageAssets.add_pet.rodent },
  equine: { icon: IconAssets.equineIcon, image: ImageAssets.add_pet.equine },
};

const picturesOf = (species: string) => speciesPictures[species] ?? speciesPictures.dog;

/** The icon and the picture of a species by its description: "Guinea Pig". Not every species has them. */
export const findSpeciesPictures = (
  description: string,
): (typeof speciesPictures)[string] | undefined => speciesPictures[description.toLowerCase()];

export const getBreedIconSource = (species: string) => picturesOf(species).icon;
export const getBreedImgSrc = (species: string) => picturesOf(species).image;

/** The wide picture of "canine", "feline" or any other species. */
export function getBreedBannerImgSource(species: string) {
  if (species === 'canine') return ImageAssets.dog;
  return species === 'feline' ? ImageAssets.cat : ImageAssets.pocket_pet;
}

/** A photo just taken (base64), or else the picture of the species. */
export function getImage(
  photo: string | null | undefined,
  species: string,
  isLarge: boolean,
): Picture {
  if (photo) return { uri: `data:image/jpeg;charset=utf-8;base64,${photo}` };
  return isLarge ? getBreedImgSrc(species) : getBreedIconSource(species);
}

/** The services send such an address for a pet without a photo. */
export const isGeneric = (url: string) => url.includes('Generic-pets');
export const remote = (url: string | null | undefined) => ({ uri: url?.replaceAll(' ', '%20') });
export const bannerOf = (pet: PetItem) =>
  getBreedBannerImgSource((pet.SpeciesKey ?? '').toLowerCase());

/** The pet's photo, or else the wide picture of its species. */
export function getPetImageUrl(pet: PetItem | null | undefined): Picture {
  const url = pet?.ProfileImageUrl;
  return pet && url && isGeneric(url) ? bannerOf(pet) : remote(url);
}
