/**
 * Holds a tree of values and branches in memory, read by path and changed by `set`. Each write
 * builds a new root from the cleaned value, then gives subscribers above, at or below the written
 * path the value that now stands at theirs. Null means absence: reading a missing node gives null,
 * and storing null removes a node.
 */
export type Tree = { [key: string]: Tree } | string | number | boolean | null;
type Subscriber = { path: string; send: (value: Tree) => void };

/** The realtime database: one tree of values, with subscriptions to parts of it. */
export class Realtime {
  private root: Tree = null;
  private readonly subscribers = new Set<Subscriber>();

  get(path: string): Tree {
    let node = this.root;
    for (const key of keysOf(path)) node = isBranch(node) ? (node[key] ?? null) : null;
    return node;
  }

  set(path: string, value: unknown): void {
    this.root = withValue(this.root, keysOf(path), clean(value));
    for (const subscriber of this.subscribers) {
      // For a subscriber at `queue/7`, writes to `queue` and to `queue/7/place` both match, while
      // a write to `queue/8` matches in neither direction.
      if (isWithin(path, subscriber.path) || isWithin(subscriber.path, path)) {
        subscriber.send(this.get(subscriber.path));
      }
    }
  }

  subscribe(path: string, send: (value: Tree) => void): () => void {
    const subscriber = { path, send };
    this.subscribers.add(subscriber);
    send(this.get(path));
    return () => this.subscribers.delete(subscriber);
  }
}

const keysOf = (path: string) => path.split('/').filter((key) => key !== '');
const isBranch = (node: Tree): node is { [key: string]: Tree } => typeof node === 'object' && node !== null;
export const isWithin = (path: string, parent: string) =>
  keysOf(parent).every((key, index) => keysOf(path)[index] === key);

/** The database stores no empty branches: removing a node's last child removes the node. */
function withValue(node: Tree, [key, ...rest]: string[], value: Tree): Tree {
  if (key === undefined) return value;
  // Copies each branch along the path instead of changing it, so values that were returned or sent
  // earlier keep their content.
  const children = isBranch(node) ? { ...node } : {};
  const child = withValue(children[key] ?? null, rest, value);
  if (child === null) delete children[key];
  else children[key] = child;
  return Object.keys(children).length > 0 ? children : null;
}

function clean(value: unknown): Tree {
  if (typeof value !== 'object' || value === null) return (value ?? null) as Tree;
  let node: Tree = null;
  for (const [key, child] of Object.entries(value)) node = withValue(node, [key], clean(child));
  return node;
}
