/**
 * Runs in the page. A text without a translation shows its key, such as "login.enter", and a missing value may show as
 * "null". Reports both as errors of the page, on every screen, even if they are visible only for a moment.
 */
export function reportWrongTexts() {
  // Skips web addresses and file names, which contain dots too.
  const key = /(?:^|\s)(?!\S*\.(?:example|pdf|jpe?g|png)\b)[a-z]\w*(?:[.:][a-zA-Z]\w*)+(?!\.?[\w/:@-])/;
  const missingValue = /\b(?:null|undefined|NaN)\b/;
  const spoken = ['aria-label', 'placeholder'];

  function check(text: string | null) {
    const found = text?.match(key);
    if (found) console.error(`A text key is shown: ${found[0].trim()}`);
    if (text && missingValue.test(text)) console.error(`A missing value is shown: ${text}`);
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
