/*
 * Shows the building blocks of a page, each with short sample content. Most are static elements
 * whose handlers do nothing; the sheet alone needs state, because its parent decides whether it is
 * visible. That state lives in a component at the end, so opening the sheet renders only that
 * sample again and not the whole group.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LostConnection } from '@/assets/drawings/connection';
import { Button } from '@/components/button/Button';
import { Card } from '@/components/page/Card';
import { Fact } from '@/components/page/Fact';
import { IconLine } from '@/components/page/IconLine';
import { Notice } from '@/components/page/Notice';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import type { Group } from '../types';

/**
 * Given to rows and to the action of the notice, so they have a handler but lead nowhere.
 */
const doNothing = () => {};

/**
 * The elements are created once, when the module loads. No hook may be called here, which is why a
 * sample with state has to be a component of its own.
 */
export const pageParts: Group = {
  name: 'Pages',
  about:
    'The parts of a page: cards and rows on the light background, a sheet over them, and a notice for an empty page.',
  examples: [
    {
      state: 'Card',
      sample: (
        <Card title="Helena Prado">
          <Text quiet size="small">
            Clínica geral, amanhã às 14:00
          </Text>
        </Card>
      ),
    },
    {
      state: 'Fact',
      sample: (
        <Card>
          <Fact name="Telefone:" value="(11) 91234-5678" />
        </Card>
      ),
    },
    {
      state: 'IconLine',
      sample: (
        <View style={{ gap: 8 }}>
          <IconLine icon="calendar" text="25 de março de 2027, quinta-feira" />
          <IconLine icon="clock" text="14:00 (Tarde)" />
        </View>
      ),
    },
    {
      state: 'Row',
      sample: (
        <View style={{ gap: 12 }}>
          <Row title="Alterar senha" text="Escolha uma nova senha" onPress={doNothing} />
          <Row title="Sair" onPress={doNothing} />
        </View>
      ),
    },
    {
      state: 'Notice',
      sample: (
        <Notice
          drawing={<LostConnection />}
          title="Sem conexão"
          text="Confira sua internet e tente de novo."
          action={{ title: 'Tentar novamente', onPress: doNothing }}
        />
      ),
    },
    { state: 'Sheet', sample: <SheetExample /> },
  ],
};

/**
 * Opening and closing both go through `isOpen`: the button sets it, while `onClose` and the button
 * in the footer clear it. Without `onClose` changing the flag, the sheet would be told to stay
 * visible however the patient tries to leave it.
 */
function SheetExample() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button title="Uma folha" onPress={() => setIsOpen(true)} outline />
      <Sheet
        isVisible={isOpen}
        title="Especialidades"
        onClose={close}
        footer={<Button title="Entendi" onPress={close} fullWidth />}
      >
        <Text>O que não cabe na tela rola; o botão fica à vista.</Text>
      </Sheet>
    </>
  );
}
