import { useEffect, useEffectEvent } from 'react';
import { ping } from '../connectionProbe';
import { WebPage } from '../webPage/index.web';
import type { PdfPageComponent } from './types';

const longestWait = 30_000;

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
  return <WebPage source={{ uri }} title={title} onLoadEnd={onLoaded} />;
};
