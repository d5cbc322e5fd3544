// Runs in every measured page before its own scripts. Finds the moment at which the patient sees what a tap opens.
(() => {
  const now = () => performance.timeOrigin + performance.now();
  let tapped = 0;
  addEventListener('click', ({ timeStamp }) => (tapped = performance.timeOrigin + timeStamp), true);

  const elementOf = (node) => (node.data === undefined ? node : node.parentElement);
  const isVisible = (node) => Boolean(elementOf(node)?.getClientRects().length);

  /** All texts with these words, elements with this name, and input fields of this type, visible or not. */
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

  /** Resolves once the current frame has been drawn. Only for callbacks of `requestAnimationFrame`. */
  const whenDrawn = () =>
    new Promise((resolve) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = resolve;
      port2.postMessage(null);
    });

  /** How long (ms) the platform took for its answers between two moments. Simultaneous requests count once. */
  const platformTime = (from, to) => {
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

  /** How long (ms) to wait for something in the page before the measurement fails. */
  const longestWait = 60_000;

  /** Looks at every frame for something. `bench.seen` resolves once the first frame that shows it has been drawn. */
  const watch = (what, isThere) => {
    const start = now();
    bench.seen = new Promise((resolve, reject) => {
      requestAnimationFrame(async function look() {
        if (now() - start > longestWait) return reject(new Error(`The page has not shown ${what}.`));
        if (!isThere()) return requestAnimationFrame(look);
        await whenDrawn();
        const at = now();
        const elements = [...document.body.querySelectorAll('*')].filter(isVisible).length;
        resolve({ tapped, at, platform: platformTime(tapped, at), elements });
      });
    });
  };

  /** Searches only the nodes that have changed: a search of the whole page takes longer than a frame. */
  function watchText(text) {
    const found = findAll(text);
    const observer = new MutationObserver((changes) => {
      for (const { type, addedNodes, target } of changes)
        for (const node of type === 'childList' ? addedNodes : [target]) found.push(...findAll(text, node));
    });
    observer.observe(document, { childList: true, characterData: true, subtree: true });
    watch(`"${text}"`, () => {
      const isThere = found.some(isVisible);
      if (isThere) observer.disconnect();
      return isThere;
    });
  }

  window.bench = {
    /** How long (ms) this page takes for a fixed piece of work. */
    workTime() {
      const start = now();
      const kept = [];
      for (let step = 0, value = 1; step < 3_000_000; step += 1) {
        value = (value * 1_103_515_245 + 12_345) % 2_147_483_648;
        if (step % 8 === 0) kept[step % 1000] = { value, text: String(value) };
      }
      return now() - start;
    },

    watch: watchText,
    watchPictures(count) {
      const framesOf = (video) => video.getVideoPlaybackQuality().totalVideoFrames;
      watch(
        `${count} videos`,
        () => [...document.querySelectorAll('video')].filter((video) => framesOf(video) > 1).length >= count,
      );
    },

    /** Lets the next timer of this length (ms) fire at once. */
    skipTimer(length) {
      const { setTimeout } = window;
      window.setTimeout = (run, time, ...rest) => {
        if (time !== length) return setTimeout(run, time, ...rest);
        window.setTimeout = setTimeout;
        return setTimeout(run, 0, ...rest);
      };
    },

    /** Scrolls the list around this text for `count` frames. Resolves to the length (ms) of each frame. */
    async scroll(text, count) {
      let list = elementOf(findAll(text).find(isVisible));
      while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
      const frames = [];
      let last = now();
      while (frames.length < count) {
        list.scrollTop += 100;
        await new Promise((resolve) => requestAnimationFrame(() => resolve(whenDrawn())));
        const at = now();
        frames.push(at - last);
        last = at;
      }
      return frames;
    },
  };
})();
