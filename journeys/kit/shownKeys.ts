/**
 * Runs in the page. A text without a translation shows its key, such as "login.enter". Reports each key as an error
 * of the page, on every screen, even if it is visible only for a moment.
 */
export function reportShownKeys() {
  // Skips web addresses and file names, which contain dots too.
  const key = /(?:^|\s)(?!\S*\.(?:example|pdf|jpe?g|png)\b)[a-z]\w*(?:[.:][a-zA-Z]\w*)+(?!\.?[\w/:@-])/;
  const spoken = ['aria-label', 'placeholder'];

  function check(text: string | null) {
    const found = text?.match(key);
    if (found) console.error(`A text key is shown: ${found[0].trim()}`);
  }

  function read(node: Node) {
    if (node instanceof Text && !node.parentElement?.matches('style, script')) check(node.data);
    if (!(node instanceof Element)) return;
    for (const name of spoken) check(node.getAttribute(name));
    node.childNodes.forEach(read);
  }

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      if (type === 'childList') addedNodes.forEach(read);
      else if (type === 'characterData') read(target);
      else for (const name of spoken) check((target as Element).getAttribute(name));
    }
  }).observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: spoken,
  });
}
