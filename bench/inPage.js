// Runs in every measured page before its own scripts, and tells when the patient sees what she waits for.
(() => {
  const now = () => performance.timeOrigin + performance.now();
  let tapped = 0;
  addEventListener('click', ({ timeStamp }) => (tapped = performance.timeOrigin + timeStamp), true);

  /** The element in sight that has this text or name, or is a field of this type. */
  const find = (text) => {
    const found = document.evaluate(
      `//*[text()[contains(., "${text}")] or @aria-label="${text}" or self::input[@type="${text}"]]`,
      document,
      null,
      XPathResult.ORDERED_NODE_SNAPSHOT_TYPE,
    );
    for (let index = 0; index < found.snapshotLength; index += 1)
      if (found.snapshotItem(index).getClientRects().length) return found.snapshotItem(index);
  };

  /** Ends after the frame that is due next has been drawn. */
  const nextFrame = () =>
    new Promise((drawn) => {
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = drawn;
        port2.postMessage(null);
      });
    });

  /** The time that the platform itself took for its answers between two moments; overlaps count once. */
  const waited = (from, to) => {
    let [sum, end] = [0, from];
    const answers = performance
      .getEntriesByType('resource')
      .filter(({ name }) => new URL(name).pathname.startsWith('/api/'))
      .map(({ requestStart, responseStart }) => [requestStart, responseStart])
      .sort(([a], [b]) => a - b);
    for (const [start, stop] of answers) {
      const begin = Math.max(end, performance.timeOrigin + start);
      end = Math.max(end, Math.min(to, performance.timeOrigin + stop));
      sum += Math.max(0, end - begin);
    }
    return sum;
  };

  /** Begins to wait for something, and keeps when the patient had it before her eyes. */
  const watch = (isThere) => {
    bench.seen = (async () => {
      while (!isThere()) await nextFrame();
      await nextFrame();
      const at = now();
      return { tapped, at, platform: waited(tapped, at) };
    })();
  };

  window.bench = {
    watch: (text) => watch(() => find(text)),
    watchPictures(count) {
      const framesOf = (video) => video.getVideoPlaybackQuality().totalVideoFrames;
      watch(
        () => [...document.querySelectorAll('video')].filter((video) => framesOf(video) > 1).length >= count,
      );
    },

    /** Scrolls the list that holds this text down to its end, and tells the longest time between two frames. */
    async scrollThrough(text) {
      let list = find(text);
      while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
      let [longest, restedFor, last] = [0, 0, now()];
      while (restedFor < 30) {
        const before = list.scrollTop;
        list.scrollTop += 100;
        restedFor = list.scrollTop > before ? 0 : restedFor + 1;
        await nextFrame();
        const at = now();
        longest = Math.max(longest, at - last);
        last = at;
      }
      return longest;
    },
  };
})();
