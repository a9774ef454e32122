// Written by artwork/draw.ts.
import type { AnimationObject } from 'lottie-react-native';

export const LottieAnimations = {
  lock_spinning: require('./animations/lock_spinning.json') as AnimationObject,
  unlock_animation: require('./animations/unlock_animation.json') as AnimationObject,
  loader_animation: require('./animations/loader_animation.json') as AnimationObject,
  pet_added_success_lottie:
    require('./animations/pet_added_success_lottie.json') as AnimationObject,
  pet_weight_lottie_0: require('./animations/pet_weight_lottie_0.json') as AnimationObject,
  pet_weight_lottie_1: require('./animations/pet_weight_lottie_1.json') as AnimationObject,
  pet_weight_lottie_2: require('./animations/pet_weight_lottie_2.json') as AnimationObject,
  pet_weight_lottie_3: require('./animations/pet_weight_lottie_3.json') as AnimationObject,
  pet_weight_lottie_5: require('./animations/pet_weight_lottie_5.json') as AnimationObject,
  pet_weight_lottie_6: require('./animations/pet_weight_lottie_6.json') as AnimationObject,
  pet_weight_lottie_7: require('./animations/pet_weight_lottie_7.json') as AnimationObject,
  pet_weight_lottie_8: require('./animations/pet_weight_lottie_8.json') as AnimationObject,
  pet_weight_lottie_9: require('./animations/pet_weight_lottie_9.json') as AnimationObject,
  pet_dashboard_lottie: require('./animations/pet_dashboard_lottie.json') as AnimationObject,
  pet_details_lottie: require('./animations/pet_details_lottie.json') as AnimationObject,
  pet_cupcake_lottie: require('./animations/pet_cupcake_lottie.json') as AnimationObject,
};
