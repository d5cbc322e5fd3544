// Runs in every measured page before its own scripts, and tells when the patient sees what she waits for.
(() => {
  const now = () => performance.timeOrigin + performance.now();
  let tapped = 0;
  addEventListener('click', ({ timeStamp }) => (tapped = performance.timeOrigin + timeStamp), true);

  const elementOf = (node) => (node.data === undefined ? node : node.parentElement);
  const isInSight = (node) => Boolean(elementOf(node)?.getClientRects().length);

  /** The texts with these words, the elements with this name, and the fields of this type, in sight or not. */
  function findAll(text, root = document) {
    const found = [];
    const nodes = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
    do {
      const { data, ariaLabel, localName, type } = nodes.currentNode;
      if (data?.includes(text) || ariaLabel === text || (localName === 'input' && type === text))
        found.push(nodes.currentNode);
    } while (nodes.nextNode());
    return found;
  }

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
      const elements = [...document.body.querySelectorAll('*')].filter(isInSight).length;
      return { tapped, at, platform: waited(tapped, at), elements };
    })();
  };

  /** Looks only at what is new: to search the whole page at each frame took longer than to draw it. */
  function watchText(text) {
    const known = findAll(text);
    const news = new MutationObserver((changes) => {
      for (const { type, addedNodes, target } of changes)
        for (const node of type === 'childList' ? addedNodes : [target]) known.push(...findAll(text, node));
    });
    news.observe(document, { childList: true, characterData: true, subtree: true });
    watch(() => {
      const isThere = known.some(isInSight);
      if (isThere) news.disconnect();
      return isThere;
    });
  }

  window.bench = {
    watch: watchText,
    watchPictures(count) {
      const framesOf = (video) => video.getVideoPlaybackQuality().totalVideoFrames;
      watch(
        () => [...document.querySelectorAll('video')].filter((video) => framesOf(video) > 1).length >= count,
      );
    },

    /** Scrolls the list that holds this text down to its end, and tells the longest time between two frames. */
    async scrollThrough(text) {
      let list = elementOf(findAll(text).find(isInSight));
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
