import WebSocket from 'ws';

/** The bundle is made for the local platform at its usual address. It may run at another. */
const usual = /^(http|ws)(:\/\/localhost:4010)/;

/** What the app asks of the network goes to the local platform at this address. */
export function networkOf(platform) {
  const here = (url) => url.replace(usual, (_, scheme) => platform.replace(/^http/, scheme));
  return {
    fetch: (url, options) => fetch(here(url), options),
    connect: (url) => new WebSocket(here(url)),
    /** A request to the platform's control. */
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
