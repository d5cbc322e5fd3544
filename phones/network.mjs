import WebSocket from 'ws';

/** The bundle contains the local platform's usual address, but the platform may run at another one. */
const usualAddress = /^(http|ws)(:\/\/localhost:4010)/;

/** Sends the app's requests to the local platform at this address. */
export function networkOf(platform) {
  const toPlatform = (url) => url.replace(usualAddress, (_, scheme) => platform.replace(/^http/, scheme));
  return {
    fetch: (url, options) => fetch(toPlatform(url), options),
    connect: (url) => new WebSocket(toPlatform(url)),
    /** Sends a request to `/control` of the platform. */
    async control(name, body = {}) {
      const answer = await fetch(`${platform}/control/${name}`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(body),
      });
      return answer.json();
    },
  };
}
