/*
 * Plays the part of the captcha web page: the fake host component records the props it gets, and
 * the test uses them to read the HTML, ask which addresses may open and send a token. After that
 * it shows the layer through the ref and closes it with its button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { setHost, type WebPageProps } from '../host';
import { KairuRecaptcha } from './KairuRecaptcha';

jest.useFakeTimers();

/**
 * Replaced on each render of the fake page, so read it afresh after an update.
 */
let page: WebPageProps;
const WebPage = (props: WebPageProps) => {
  page = props;
  return null;
};
setHost({
  isConnected: async () => true,
  pickers: jest.fn(),
  WebPage,
  recaptcha: { serviceUrl: 'https://robots.example' },
});

it('runs the check hidden, and hides again when the patient closes the challenge', () => {
  const handle = createRef<{ show: () => void; hide: () => void }>();
  const onMessage = jest.fn();
  const close = () => screen.queryByRole('button', { name: 'Fechar' });
  const onCancel = jest.fn();
  render(
    <KairuRecaptcha
      ref={handle}
      siteKey="key"
      baseUrl="https://app.example/"
      languageCode="pt-BR"
      onMessage={onMessage}
      onCancel={onCancel}
    />,
  );
  expect(close()).toBeNull();
  expect('html' in page.source && page.source.html).toContain(
    'https://robots.example/recaptcha/api.js?hl=pt-BR"',
  );
  expect([page.mayOpen?.('https://app.example/a'), page.mayOpen?.('https://else.example/')]).toEqual([
    true,
    false,
  ]);
  act(() => page.onMessage?.('token'));
  expect(onMessage.mock.calls).toEqual([['token']]);

  act(() => handle.current?.show());
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(close()).toBeNull();
  expect(onCancel).toHaveBeenCalledTimes(1);
  // Still the single token from before: closing reports through `onCancel` and sends no message.
  expect(onMessage).toHaveBeenCalledTimes(1);
});
