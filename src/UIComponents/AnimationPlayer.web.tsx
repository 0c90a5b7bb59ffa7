import type { DotLottie } from '@lottiefiles/dotlottie-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { lazyPart } from '#/platform/lazyPart';
import type { AnimationPlayerProps } from '#/UIComponents/AnimationPlayer';

/** The player is larger than many a feature, so the browser fetches it with the first animation. */
const Player = lazyPart(async () => {
  const { DotLottieReact, setWasmUrl } = await import('@lottiefiles/dotlottie-react');
  // The app serves its own copy of the engine.
  setWasmUrl('/dotlottie-player.wasm');
  return DotLottieReact;
});

export function AnimationPlayer({ source, start = 0, loop = true, onFinish, style }: AnimationPlayerProps) {
  const [player, setPlayer] = useState<DotLottie | null>(null);
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (!player) return;
    // Before its first frame the player takes no position.
    const begin = () => {
      player.removeEventListener('frame', begin);
      player.setFrame(start * player.totalFrames);
    };
    const complete = () => finish();
    if (start) player.addEventListener('frame', begin);
    player.addEventListener('complete', complete);
    return () => {
      player.removeEventListener('frame', begin);
      player.removeEventListener('complete', complete);
    };
  }, [player, start]);
  return (
    <View style={style}>
      <Player
        data={JSON.stringify(source)}
        autoplay
        loop={loop}
        dotLottieRefCallback={setPlayer}
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
}
