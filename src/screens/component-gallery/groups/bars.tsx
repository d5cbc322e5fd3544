/*
 * Shows headers, avatars and progress bars in their main variants. The samples are fixed elements,
 * apart from AnimatedProgressExample, which drives a bar with an animated value that runs for as
 * long as the example is mounted.
 */
import { KairuAvatar, KairuHeader, KairuLink, MultiprofileButton, ProgressBar } from 'kairu-app-components';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { Group } from '../types';

const back = <KairuLink customStyle label="Voltar" />;

export const headers: Group = {
  name: 'KairuHeader',
  about: 'The title of a screen, and its back button.',
  examples: [
    { state: 'plain', isWide: true, sample: <KairuHeader label="Consultas" /> },
    {
      state: 'titlePosition center, leftComponent',
      isWide: true,
      sample: <KairuHeader label="Detalhes" titlePosition="center" leftComponent={back} />,
    },
  ],
};

/**
 * The five sizes come from one list, typed as const so that each stays a literal the size prop can
 * accept. Spreading them puts them ahead of the single examples.
 */
export const avatars: Group = {
  name: 'KairuAvatar, MultiprofileButton',
  about: 'The photo or the name of a person.',
  examples: [
    ...(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => ({
      state: size,
      sample: <KairuAvatar online size={size} />,
    })),
    { state: 'offline', sample: <KairuAvatar offline size="lg" color="#CDC5FF" /> },
    {
      state: 'label, showChevron, onPress',
      isWide: true,
      sample: <KairuAvatar size="lg" label="Ana Souza" showChevron onPress={() => {}} />,
    },
    {
      state: 'MultiprofileButton',
      isWide: true,
      sample: <MultiprofileButton name="Ana Souza" clinicName="Clínica Horizonte" />,
    },
  ],
};

export const progress: Group = {
  name: 'ProgressBar',
  about: 'The progress of a task.',
  examples: [
    { state: 'progress 35, label', isWide: true, sample: <ProgressBar progress={35} label="Passo 1 de 3" /> },
    { state: 'chevron', isWide: true, sample: <ProgressBar progress={60} chevron color="#1900AF" /> },
    {
      state: 'showX, height 12',
      isWide: true,
      sample: <ProgressBar progress={80} showX height={12} color="#098500" />,
    },
    { state: 'an animated value', isWide: true, sample: <AnimatedProgressExample /> },
  ],
};

function AnimatedProgressExample() {
  // The initialiser function creates the value on the first render only, and state keeps that same
  // object, so the animation and the bar go on sharing it.
  const [sent] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Each round takes 4 seconds from 0 to 100 and then starts again from 0. The JavaScript driver
    // lets the value feed layout properties such as a width, which the native driver doesn't
    // support.
    const sending = Animated.loop(
      Animated.timing(sent, { toValue: 100, duration: 4000, useNativeDriver: false }),
    );
    sending.start();
    // A loop has no end of its own, so without this it would keep running after the example has
    // gone.
    return () => sending.stop();
  }, [sent]);
  return <ProgressBar progress={sent} label="Enviando o seu exame" labelPosition="left" />;
}
