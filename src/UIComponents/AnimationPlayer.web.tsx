import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { AnimationPlayerProps } from '#/UIComponents/AnimationPlayer';

/** The player is larger than many a feature, so the browser fetches it with the first animation. */
const Player = lazy(async () => {
  const { DotLottieReact, setWasmUrl } = await import('@lottiefiles/dotlottie-react');
  // The app serves its own copy of the engine.
  setWasmUrl('/dotlottie-player.wasm');
  return { default: DotLottieReact };
});

export function AnimationPlayer({ source, loop = true, onFinish, style }: AnimationPlayerProps) {
  return (
    <View style={style}>
      <Suspense>
        <Player
          data={JSON.stringify(source)}
          autoplay
          loop={loop}
          dotLottieRefCallback={player => player?.addEventListener('complete', () => onFinish?.())}
          style={{ width: '100%', height: '100%' }}
        />
      </Suspense>
    </View>
  );
}
