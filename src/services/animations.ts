import type { ImageRequireSource } from 'react-native';

const mimzoRun: ImageRequireSource = require('../assets/animations/mimzorun4.gif');
const mimzoRunBig: ImageRequireSource = require('../assets/animations/mimzorun5.gif');
const mimzoEyeBlink: ImageRequireSource = require('../assets/animations/mimzo_eye_blink.gif');

/** The app's built-in animations: documents for the animation player, and moving pictures of the mascot. */
export const animations = {
  lottie: {
    heart: require('../assets/animations/heart.json'),
    check: require('../assets/animations/check.json'),
    searching: require('../assets/animations/searching.json'),
    loading: require('../assets/animations/loading.json'),
    success: require('../assets/animations/success.json'),
    updating: require('../assets/animations/updating.json'),
    confetti3: require('../assets/animations/confetti3.json'),
    chat: require('../assets/animations/chat.json'),
    handSwipe: require('../assets/animations/handSwipe.json'),
  },
  gif: { mimzoRun, mimzoRunBig, mimzoEyeBlink },
} as const;
