import type vendor from '@vonage/client-sdk-video';
import { createContext, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { environment } from '@/core/environment';
import { loadClient } from './browserClient';
import { streamChange } from './streamChange';
import type { PublisherProps, SessionProps, StreamInfo, VideoSession } from './types';

type Client = typeof vendor;
type Joined = { client: Client; session: vendor.Session; streams: Map<string, vendor.Stream> };

const JoinedSession = createContext<Joined | undefined>(undefined);

const infoOf = ({ streamId, name, videoDimensions, hasAudio, hasVideo }: vendor.Stream): StreamInfo => ({
  streamId,
  name,
  width: videoDimensions?.width ?? 0,
  height: videoDimensions?.height ?? 0,
  hasAudio,
  hasVideo,
});

function Session({ sessionId, token, onStream, onLost, children }: SessionProps) {
  const [joined, setJoined] = useState<Joined>();
  const reportStream = useEffectEvent(onStream);
  const reportLost = useEffectEvent(onLost);

  useEffect(() => {
    let isMounted = true;
    let session: vendor.Session | undefined;
    const handleLoss = () => {
      if (isMounted) reportLost();
    };

    async function join() {
      const client = await loadClient();
      if (!isMounted) return;
      const streams = new Map<string, vendor.Stream>();
      const joining = client.initSession(environment.videoKey, sessionId);
      session = joining;
      joining.on('streamCreated', ({ stream }) => {
        streams.set(stream.streamId, stream);
        if (isMounted) reportStream({ kind: 'created', stream: infoOf(stream) });
      });
      joining.on('streamPropertyChanged', ({ stream: { streamId }, changedProperty, newValue }) => {
        if (isMounted)
          reportStream({ kind: 'changed', streamId, change: streamChange(changedProperty, newValue) });
      });
      joining.on('streamDestroyed', ({ stream: { streamId } }) => {
        streams.delete(streamId);
        if (isMounted) reportStream({ kind: 'destroyed', streamId });
      });
      joining.on('sessionDisconnected', handleLoss);
      joining.connect(token, (failure) => {
        if (failure) handleLoss();
        else if (isMounted) setJoined({ client, session: joining, streams });
      });
    }
    join().catch(handleLoss);

    return () => {
      isMounted = false;
      session?.disconnect();
    };
  }, [sessionId, token]);

  return <JoinedSession value={joined}>{children}</JoinedSession>;
}

function Publisher({ name, hasAudio, hasVideo, camera }: PublisherProps) {
  const joined = use(JoinedSession);
  const holder = useRef<HTMLDivElement>(null);
  const [publisher, setPublisher] = useState<vendor.Publisher>();
  const shownCamera = useRef(camera);
  const createPublisher = useEffectEvent((client: Client) => {
    shownCamera.current = camera;
    return client.initPublisher(
      undefined,
      {
        name,
        publishAudio: hasAudio,
        publishVideo: hasVideo,
        facingMode: camera === 'back' ? 'environment' : 'user',
        insertDefaultUI: false,
      },
      // Without a camera, the patient still sees and hears the others.
      () => {},
    );
  });

  useEffect(() => {
    if (!joined) return;
    const fresh = createPublisher(joined.client);
    fresh.on('videoElementCreated', ({ element }) => {
      show(element, holder.current);
      setPublisher(fresh);
    });
    let retry: ReturnType<typeof setTimeout>;
    const publish = () =>
      joined.session.publish(fresh, (failure) => {
        // Without a retry, the others would neither see nor hear the patient, who would not notice.
        if (failure && fresh.accessAllowed) retry = setTimeout(publish, 2000);
      });
    publish();
    return () => {
      clearTimeout(retry);
      setPublisher(undefined);
      fresh.destroy();
    };
  }, [joined]);

  useEffect(() => void publisher?.publishAudio(hasAudio), [publisher, hasAudio]);
  useEffect(() => void publisher?.publishVideo(hasVideo), [publisher, hasVideo]);

  useEffect(() => {
    if (!publisher || shownCamera.current === camera) return;
    shownCamera.current = camera;
    // A device with only one camera keeps using it.
    publisher.cycleVideo().catch(() => {});
  }, [publisher, camera]);

  return (
    <div ref={holder} style={{ ...filling, transform: camera === 'front' ? 'scaleX(-1)' : undefined }} />
  );
}

function SubscriberView({ streamId }: { streamId: string }) {
  const joined = use(JoinedSession);
  const holder = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const stream = joined?.streams.get(streamId);
    if (!joined || !stream) return;
    const subscriber = joined.session.subscribe(stream, undefined, { insertDefaultUI: false });
    subscriber.on('videoElementCreated', ({ element }) => show(element, holder.current));
    return () => joined.session.unsubscribe(subscriber);
  }, [joined, streamId]);

  return <div ref={holder} style={filling} />;
}

const filling = { position: 'absolute', inset: 0 } as const;

function show(element: HTMLElement, holder: HTMLElement | null) {
  Object.assign(element.style, { width: '100%', height: '100%', objectFit: 'cover' });
  holder?.replaceChildren(element);
}

/** The vendor's client for browsers. */
export const videoSession: VideoSession = {
  // If this fails, the session loads the client again.
  prepare: () => void loadClient().catch(() => {}),
  Session,
  Publisher,
  Subscribers: ({ children }) => children,
  SubscriberView,
};
