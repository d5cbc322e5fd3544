import type vendor from '@vonage/client-sdk-video';
import { environment } from '@/core/environment';

type Client = typeof vendor;

let client: Promise<Client> | undefined;

/** The local platform serves a client with the same API, which needs neither an account nor a network. */
const loadLocalClient = () =>
  new Promise<Client>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = `${environment.localPlatform}/video.js`;
    script.onload = () => resolve((window as unknown as { OT: Client }).OT);
    script.onerror = () => reject(new Error('The video client could not be loaded'));
    document.head.append(script);
  });

/** The vendor's client for browsers. It is too large for the start of the app, so it loads with the first call. */
export function loadClient(): Promise<Client> {
  client ??= environment.localPlatform
    ? loadLocalClient()
    : import('@vonage/client-sdk-video').then((module) => module.default);
  client.catch(() => {
    client = undefined;
  });
  return client;
}
