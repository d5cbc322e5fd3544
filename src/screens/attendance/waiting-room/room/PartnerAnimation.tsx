import { useNativeDriver, useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Heart } from '@/assets/kit/care';
import { At } from '@/assets/kit/place';
import { environment } from '@/core/environment';
import { ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';

const BeatingHeart = (props: DrawingProps) => (
  <Canvas size={[100, 100]} given={props}>
    {() => (
      <At x={20} y={22} size={1.25}>
        <Heart />
      </At>
    )}
  </Canvas>
);

/** A beating heart, shown only to patients of two partner clinics. */
export function PartnerAnimation() {
  const isPartner = useAppSelector((state) =>
    [environment.zelmiClinic, environment.boliraClinic].includes(String(selectClinicData(state)?.idClinica)),
  );
  return isPartner ? <Beat /> : null;
}

function Beat() {
  const isMotionReduced = useReducedMotion();
  const [size] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isMotionReduced) return;
    const to = (toValue: number) =>
      Animated.timing(size, {
        toValue,
        duration: 900,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver,
        isInteraction: false,
      });
    const beats = Animated.loop(Animated.sequence([to(1.15), to(1)]));
    beats.start();
    return () => beats.stop();
  }, [size, isMotionReduced]);
  return (
    <Animated.View aria-hidden style={{ alignSelf: 'center', transform: [{ scale: size }] }}>
      <ThemedSvgImage svg={<BeatingHeart />} />
    </Animated.View>
  );
}
