import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { PartnerVideo } from '@/core/api/types';

let mockIsSmall = false;
let mockEnd: () => void;

jest.mock('@/core/navigation', () => ({ useBackGuard: jest.fn() }));
jest.mock('@/platform/orientation', () => ({
  lockPortrait: jest.fn(),
  lockLandscape: jest.fn(),
  followDevice: jest.fn(),
}));
jest.mock('@/platform/pictureInPicture', () => ({
  pictureInPicture: { isSupported: true, enter: jest.fn(), useIsSmall: () => mockIsSmall },
}));
jest.mock('@/platform/wakeUp', () => ({ bringToFront: jest.fn() }));
jest.mock('@/platform/video', () => ({
  useVideo: (_: string, onEnd: () => void) => {
    mockEnd = onEnd;
    return { step: 'ready', isPlaying: true, isMuted: false, time: 1, length: 4, pause: jest.fn() };
  },
  VideoPicture: () => null,
}));

import { lockLandscape, lockPortrait } from '@/platform/orientation';
import { bringToFront } from '@/platform/wakeUp';
import type { Player as PlayerType } from './Player';

// The controls under test don't exist on iPhones, where the system shows its own.
jest.replaceProperty(Platform, 'OS', 'android');
const { Player }: { Player: typeof PlayerType } = require('./Player');

const video = { id: 1, name: 'A ESCUTA', url: 'https://example.com/1.mp4' } as PartnerVideo;

it('turns the screen to landscape on request, and back to portrait when the player closes', () => {
  const view = render(<Player video={video} onEnd={() => {}} onClose={() => {}} />);
  fireEvent.press(screen.getByRole('button', { name: 'Tela cheia' }));
  expect(lockLandscape).toHaveBeenCalledTimes(1);

  jest.mocked(lockPortrait).mockClear();
  view.unmount();
  expect(lockPortrait).toHaveBeenCalledTimes(1);
});

it('reports the end once, and brings the app to the front if the video ended in the small window', () => {
  const onEnd = jest.fn();
  mockIsSmall = true;
  const view = render(<Player video={video} onEnd={onEnd} onClose={() => {}} />);
  act(() => mockEnd());
  mockIsSmall = false;
  view.rerender(<Player video={video} onEnd={onEnd} onClose={() => {}} />);
  act(() => mockEnd());

  expect(onEnd.mock.calls).toEqual([[video]]);
  expect(bringToFront).toHaveBeenCalledTimes(1);
});
