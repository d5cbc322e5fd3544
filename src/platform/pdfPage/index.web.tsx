import { useEffect, useEffectEvent } from 'react';
import { ping } from '../connectionProbe';
import { WebPage } from '../webPage/index.web';
import type { PdfPageComponent } from './types';

const longestWait = 30_000;

/** Asks the viewer of the browser for the pages alone, as wide as their frame. */
const onlyPages = '#toolbar=0&navpanes=0&view=FitH';

/** The viewer draws a dark edge around each page. The frame of the document cuts it off. */
const withoutEdge = { margin: -4 };

/** Browsers bring a viewer of their own, which keeps to itself what became of the document. */
export const PdfPage: PdfPageComponent = ({ uri, title, onLoaded, onFailed }) => {
  // What was picked on the device has no host.
  const isWatched = onFailed !== undefined && !uri.startsWith('blob:');
  const tellFailure = useEffectEvent(() => onFailed?.());
  useEffect(() => {
    if (!isWatched) return;
    let isHere = true;
    ping(uri, longestWait).then((time) => {
      if (isHere && time === undefined) tellFailure();
    });
    return () => {
      isHere = false;
    };
  }, [uri, isWatched]);
  return <WebPage source={{ uri: uri + onlyPages }} title={title} onLoadEnd={onLoaded} style={withoutEdge} />;
};
