/*
 * Records where the pictures of a scene stand in each frame and plays that back on copies of them.
 * A call of record notes only the leaves whose global matrix has changed; step then applies one
 * noted frame at a time and starts over after the last, so at least one record must come first.
 * The copies lie flat under root, except those within a masked view, which need a container to
 * carry the mask.
 */
import { Container, Graphics, type Matrix, Sprite, Text } from "pixi.js";

type Leaf = Sprite | Graphics | Text;

const isLeaf = (view: Container): view is Leaf =>
  view instanceof Sprite || view instanceof Graphics || view instanceof Text;

function copyOf(leaf: Leaf): Leaf {
  if (leaf instanceof Graphics) return new Graphics(leaf.context);
  if (leaf instanceof Text)
    return new Text({ text: leaf.text, style: leaf.style, resolution: leaf.resolution });
  return new Sprite({ texture: leaf.texture, anchor: leaf.anchor });
}

/** The pictures of a scene, frame by frame, drawn again by nothing but the drawing library. */
export class Replay {
  readonly root = new Container();
  #copies = new Map<Container, Container>();
  #last = new Map<Leaf, Matrix>();
  #frames: { copy: Container; matrix: Matrix }[][] = [];
  #shown = 0;

  /** Notes what has moved since the frame before. */
  record(scene: Container): void {
    this.#frames.push([]);
    this.#visit(scene, this.root);
  }

  step(): void {
    for (const { copy, matrix } of this.#frames[this.#shown]!) copy.setFromMatrix(matrix);
    this.#shown = (this.#shown + 1) % this.#frames.length;
  }

  #visit(view: Container, parent: Container): void {
    if (!view.visible) return;
    if (isLeaf(view)) this.#note(view, parent);
    const window =
      view.mask instanceof Container ? this.#copy(view, parent, () => new Container()) : undefined;
    for (const child of view.children) this.#visit(child, window ?? parent);
    // Set after the children, since the mask's copy is only made when the walk comes to it.
    if (window && !window.mask) window.mask = this.#shapeOf(view.mask as Container);
  }

  #note(leaf: Leaf, parent: Container): void {
    const matrix = leaf.getGlobalTransform();
    if (this.#last.get(leaf)?.equals(matrix)) return;
    this.#last.set(leaf, matrix);
    const copy = this.#copy(leaf, parent, () => copyOf(leaf));
    copy.alpha = leaf.getGlobalAlpha(true);
    this.#frames.at(-1)!.push({ copy, matrix });
  }

  #copy(view: Container, parent: Container, make: () => Container): Container {
    const copy = this.#copies.get(view) ?? parent.addChild(make());
    this.#copies.set(view, copy);
    return copy;
  }

  #shapeOf(mask: Container): Container {
    // A mask without a copy, such as a plain container, is followed down its first children to one
    // that has a copy.
    return this.#copies.get(mask) ?? this.#shapeOf(mask.children[0]!);
  }
}
