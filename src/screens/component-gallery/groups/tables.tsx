import { Stepper, TableView, Tag, Text } from 'kairu-app-components';
import { useState } from 'react';
import type { Group } from '../types';

export const steppers: Group = {
  name: 'Stepper',
  about: 'Shows how far the patient is in a flow of several screens.',
  examples: [
    { state: 'plain', isWide: true, sample: <Stepper /> },
    { state: 'step, label', isWide: true, sample: <Stepper step={2} label="Seus sintomas" /> },
    {
      state: 'standard, title',
      isWide: true,
      sample: <Stepper standard step={4} totalSteps={5} title="Triagem" label="Seus remédios" />,
    },
    { state: 'beyond the last step', isWide: true, sample: <Stepper step={8} label="Pronto" /> },
  ],
};

const results = [
  { title: 'Exame', columns: [{ label: 'Hemoglobina' }, { label: 'Leucócitos' }, { label: 'Plaquetas' }] },
  {
    title: 'Resultado',
    columns: [{ label: '13,8 g/dL' }, { label: '11.900/mm³' }, { label: '250.000/mm³' }],
  },
  {
    titleCustomComponent: (
      <Text
        typography="subHeading"
        textStyles={{ paddingVertical: 12, paddingHorizontal: 16 }}
        label="Situação"
      />
    ),
    columns: [
      { CustomComponent: <Tag success="light" label="Normal" /> },
      { CustomComponent: <Tag warning="light" label="Alto" /> },
      { CustomComponent: <Tag success="light" label="Normal" /> },
    ],
  },
];

export const tables: Group = {
  name: 'TableView',
  about: 'Columns side by side. A swipe shows the columns that do not fit on the screen.',
  examples: [
    { state: 'matrix', isWide: true, sample: <TableView matrix={results} /> },
    { state: 'onCellPress, cellBackgroundColor', isWide: true, sample: <PressableTableExample /> },
    { state: 'without cells', isWide: true, sample: <TableView matrix={[{ title: 'Nenhum exame' }]} /> },
  ],
};

function PressableTableExample() {
  const [pressed, setPressed] = useState('Toque em um horário');
  return (
    <>
      <TableView
        cellBackgroundColor="#EEEBFF"
        matrix={[
          { title: 'Segunda', columns: [{ label: '9:00' }, { label: '9:30' }] },
          { title: 'Terça', columns: [{ label: '14:00' }, { label: '16:30' }] },
        ]}
        onCellPress={({ cell, i, j }) => setPressed(`${cell.label}: i ${i}, j ${j}`)}
      />
      <Text typography="microCopy" aria-live="polite" label={pressed} />
    </>
  );
}
