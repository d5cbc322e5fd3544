/*
 * Shows containers: frames, gaps, dividers, a box that expands and pages that can be swiped. The
 * first group is purely static, while ExpansiveBoxExample and TabViewExample hold the state that
 * their components report through callbacks. Both are hoisted function declarations, so the groups
 * above them can use them while the module loads.
 */
import { Box, ExpansiveBox, KairuButton, Line, Space, TabView, Text } from 'kairu-app-components';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { Group } from '../types';
import { Heart } from './drawings';

export const boxes: Group = {
  name: 'Box, Space, Line',
  about: 'Frames, gaps and dividers.',
  examples: [
    {
      state: 'Box',
      isWide: true,
      sample: (
        <Box>
          <Text typography="paragraphSmall" label="Padding 16, corners 8" />
        </Box>
      ),
    },
    {
      state: 'Box backgroundColor, borderWidth 0',
      isWide: true,
      sample: (
        <Box backgroundColor="#EEEBFF" borderWidth={0} borderRadius={16}>
          <Text typography="paragraphSmall" label="Um aviso em voz baixa" />
        </Box>
      ),
    },
    {
      state: 'Space 24 between two boxes',
      isWide: true,
      sample: (
        <View style={{ flexDirection: 'row' }}>
          <Box flex />
          <Space size={24} />
          <Box flex />
        </View>
      ),
    },
    { state: 'Line', isWide: true, sample: <Line /> },
    {
      state: 'Line height 4, color, borderRadius',
      isWide: true,
      sample: <Line height={4} color="#FF646E" borderRadius={2} />,
    },
  ],
};

export const expansiveBoxes: Group = {
  name: 'ExpansiveBox',
  about: 'One press expands the box, and the next one collapses it.',
  examples: [
    { state: 'closed at first', isWide: true, sample: <ExpansiveBoxExample isOpenAtFirst={false} /> },
    { state: 'isExpanded at first', isWide: true, sample: <ExpansiveBoxExample isOpenAtFirst /> },
  ],
};

/**
 * The parent owns the open state: ExpansiveBox receives isExpanded and only reports presses, and
 * each press flips the value. isOpenAtFirst merely seeds the state, so changing it after mounting
 * would have no effect.
 */
function ExpansiveBoxExample({ isOpenAtFirst }: { isOpenAtFirst: boolean }) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  return (
    <ExpansiveBox
      isExpanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      containerStyle={{ padding: 16, borderRadius: 8, backgroundColor: '#EEEBFF' }}
      ShownComponent={<Text typography="subHeading" label="Como a consulta será iniciada?" />}
      HiddenComponent={
        <Text
          typography="paragraphSmall"
          label="Você recebe o convite para entrar quando o médico abrir a sala. Deixe o telefone por perto."
        />
      }
    />
  );
}

export const tabs: Group = {
  name: 'TabView',
  about: 'Pages that can be swiped. The line under the titles follows the finger.',
  examples: [
    { state: 'tag, icon', isWide: true, sample: <TabViewExample /> },
    { state: 'lazy, initialIndex 2', isWide: true, sample: <TabViewExample isLazy /> },
  ],
};

/**
 * Only rendering reads this list, which is why it may stand below the group. One page has a tag
 * and another an icon, so a single sample covers both, along with a title that has neither.
 */
const pages = [
  { name: 'Novas', tag: '2', text: 'Dra. Lívia Prado, amanhã às 9:30' },
  { name: 'Feitas', text: 'Dr. Otávio Reis, 12 de março' },
  { name: 'Exames', icon: <Heart />, text: 'Hemograma completo' },
];

/**
 * isLazy switches two things together: lazy loading, and the start on index 2, the third page
 * ("Exames"), instead of index 0.
 */
function TabViewExample({ isLazy = false }: { isLazy?: boolean }) {
  // Starts undefined, so the line below the tabs reads "onChangeIndex undefined" until TabView
  // first reports an index.
  const [index, setIndex] = useState<number>();
  // The fixed height gives the pages a bounded space, which their ScrollViews need in order to
  // scroll. For each tab, text is taken out to fill the page, and the other fields pass through:
  // the first entry becomes name, tag and Page.
  return (
    <View style={{ height: 220 }}>
      <TabView
        lazy={isLazy}
        initialIndex={isLazy ? 2 : 0}
        onChangeIndex={setIndex}
        tabs={pages.map(({ text, ...tab }) => ({
          ...tab,
          Page: (
            <ScrollView contentContainerStyle={{ paddingVertical: 16, gap: 12 }}>
              <Box>
                <Text typography="paragraphSmall" label={text} />
              </Box>
              <KairuButton outline title="Ver detalhes" />
            </ScrollView>
          ),
        }))}
      />
      <Text typography="microCopy" label={`onChangeIndex ${index}`} />
    </View>
  );
}
