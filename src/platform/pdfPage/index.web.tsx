import { useEffect, useEffectEvent, useState } from 'react';
import { ping } from '../connectionProbe';
import { WebPage } from '../webPage/index.web';
import type { PdfPageComponent } from './types';

/** How long (ms) to wait for the document's host. */
const timeLimit = 30_000;

/** Tells the browser's viewer to show only the pages, without its toolbars, and as wide as the frame. */
const onlyPages = '#toolbar=0&navpanes=0&view=FitH';

/** The viewer draws a dark border around each page. The frame hides it with this negative margin. */
const withoutEdge = { margin: -4 };
const invisible = { opacity: 0 };

/** How long (ms) the viewer is still black after it has reported that the document has loaded. */
const drawingTime = 1500;

/** Browsers have their own viewer. While it is black, it is invisible, so that the patient sees the loader behind it. */
export const PdfPage: PdfPageComponent = ({ uri, title, onLoaded, onFailed }) => {
  const [isDrawing, setIsDrawing] = useState(false);
  const show = useEffectEvent(() => {
    setIsDrawing(false);
    onLoaded?.();
  });
  useEffect(() => {
    if (!isDrawing) return;
    const timer = setTimeout(show, drawingTime);
    return () => clearTimeout(timer);
  }, [isDrawing]);

  // Files that were picked on the device have no host to check.
  const isChecked = onFailed !== undefined && !uri.startsWith('blob:');
  const reportFailure = useEffectEvent(() => onFailed?.());
  useEffect(() => {
    if (!isChecked) return;
    let isMounted = true;
    ping(uri, timeLimit).then((time) => {
      if (isMounted && time === undefined) reportFailure();
    });
    return () => {
      isMounted = false;
    };
  }, [uri, isChecked]);
  return (
    <WebPage
      source={{ uri: uri + onlyPages }}
      title={title}
      onLoadEnd={() => setIsDrawing(true)}
      style={[withoutEdge, isDrawing && invisible]}
    />
  );
};
