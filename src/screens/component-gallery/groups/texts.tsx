import { KairuButton, KairuLoader, Space, Tag, Text } from 'kairu-app-components';
import { useState } from 'react';
import type { Example, Group } from '../types';

const scale = [
  'headingDisplay',
  'headingXLarge',
  'headingLarge',
  'headingMedium',
  'headingSmall',
  'subHeading',
  'paragraphLarge',
  'paragraphSmall',
  'button',
  'label',
  'link',
  'linkUnderline',
  'microCopy',
] as const;

export const texts: Group = {
  name: 'Text',
  about: 'The text styles, and the colours for success, errors, warnings and information.',
  examples: [
    ...scale.map((name) => ({
      state: name,
      isWide: true,
      sample: <Text typography={name} label="Olá, Ana" />,
    })),
    ...(['success', 'danger', 'warning', 'info'] as const).map((type) => ({
      state: `type ${type}`,
      sample: <Text typography="paragraphLarge" type={type} label="Consulta confirmada" />,
    })),
  ],
};

const tagColours = ['primary', 'success', 'danger', 'warning', 'info', 'neutral'] as const;

const tagsIn = (tone: 'dark' | 'light') =>
  tagColours.map(
    (group): Example => ({
      state: `${group} ${tone}`,
      sample: <Tag {...{ [group]: tone }} label="Agendada" />,
    }),
  );

export const tags: Group = {
  name: 'Tag',
  about: 'A status in a word.',
  examples: [...tagsIn('dark'), ...tagsIn('light'), { state: 'showButton', sample: <ClosingTagExample /> }],
};

function ClosingTagExample() {
  const [isShown, setShown] = useState(true);
  if (isShown) return <Tag info="light" label="Cardiologia" showButton onPress={() => setShown(false)} />;
  return <Tag neutral="light" label="Removida" />;
}

export const loaders: Group = {
  name: 'KairuLoader',
  about: 'Turns once a second. Pulses instead if the phone is set to reduce motion.',
  examples: [
    ...(['sm', 'md', 'lg'] as const).map((size) => ({
      state: size,
      sample: <KairuLoader loading size={size} />,
    })),
    { state: 'color', sample: <KairuLoader loading size="md" color="#BD0700" /> },
    { state: 'label', isWide: true, sample: <KairuLoader loading label="Procurando profissionais" /> },
    { state: 'animateSize', isWide: true, sample: <GrowingLoaderExample /> },
  ],
};

function GrowingLoaderExample() {
  const [isLoading, setLoading] = useState(true);
  return (
    <>
      <KairuButton
        outline
        title={isLoading ? 'Encolher' : 'Crescer'}
        onPress={() => setLoading(!isLoading)}
      />
      <Space size={16} />
      <KairuLoader animateSize loading={isLoading} size="lg" />
    </>
  );
}
