import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { couponName, discount, selectCoupon, selectDiscount } from '@/store/slices/discount';
import { ProgressStatus } from './ProgressStatus';

const show = (props: ComponentProps<typeof ProgressStatus>) =>
  render(<ProgressStatus {...props} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

type Case = [what: string, props: ComponentProps<typeof ProgressStatus>, status: string];

it.each<Case>([
  ['counts steps', { step: 3, totalSteps: 12 }, 'Etapa 3 de 12'],
  ['uses another word for a step', { label: 'Pergunta', step: 1, totalSteps: 4 }, 'Pergunta 1 de 4'],
  ['shows no word if the label is a space', { label: ' ', step: 3, totalSteps: 12 }, '  3 de 12'],
  ['rounds halves up', { step: 2.5, totalSteps: 6 }, 'Etapa 3 de 6'],
  ['names a step', { label: '2/6', leftText: 'Sintomas' }, '2/6: Sintomas'],
  ['shows the percentage instead of a name', { percentage: true, step: 16.67, leftText: 'Sintomas' }, '17%'],
])('%s', (_, props, status) => {
  show(props);
  expect(screen.getByText(status, { normalizer: (text) => text })).toBeOnTheScreen();
});

it('removes the discount before going back', async () => {
  store.dispatch(discount(20));
  store.dispatch(couponName('SAUDE20'));
  let found: unknown;
  const goBack = () => {
    found = [selectDiscount(store.getState()), selectCoupon(store.getState())];
  };
  show({ step: 1, totalSteps: 3, chevron: true, goBackFunction: goBack });
  await userEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(found).toEqual([0, null]);
});
