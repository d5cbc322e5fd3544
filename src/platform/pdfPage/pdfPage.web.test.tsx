import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View as MockView } from 'react-native';
import { PdfPage } from './index.web';

jest.useFakeTimers();
jest.mock('../webPage/index.web', () => ({
  WebPage: (props: object) => <MockView testID="viewer" {...props} />,
}));

it('hides the viewer of the browser while it is black, so that the patient sees the loader', () => {
  const onLoaded = jest.fn();
  render(<PdfPage uri="https://files.example/terms.pdf" title="Termos" onLoaded={onLoaded} />);
  const viewer = screen.getByTestId('viewer');
  // Some browsers never report that a document has loaded, so the viewer must be visible until then.
  expect(viewer).not.toHaveStyle({ opacity: 0 });

  fireEvent(viewer, 'loadEnd');
  expect(viewer).toHaveStyle({ opacity: 0 });
  expect(onLoaded).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(2000));
  expect(viewer).not.toHaveStyle({ opacity: 0 });
  expect(onLoaded).toHaveBeenCalledTimes(1);
});
