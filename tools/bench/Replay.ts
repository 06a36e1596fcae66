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
  #copies = new Map<Leaf, Leaf>();
  #frames: { copy: Leaf; matrix: Matrix }[][] = [];
  #last = new Map<Leaf, Matrix>();
  #shown = 0;

  /** Notes what has moved since the frame before. */
  record(scene: Container): void {
    const moved: { copy: Leaf; matrix: Matrix }[] = [];
    const visit = (view: Container) => {
      if (!view.visible) return;
      if (isLeaf(view)) {
        const matrix = view.getGlobalTransform();
        if (!this.#last.get(view)?.equals(matrix)) {
          const copy = this.#copies.get(view) ?? this.root.addChild(copyOf(view));
          this.#copies.set(view, copy);
          this.#last.set(view, matrix);
          moved.push({ copy, matrix });
        }
      }
      view.children.forEach(visit);
    };
    visit(scene);
    this.#frames.push(moved);
  }

  step(): void {
    for (const { copy, matrix } of this.#frames[this.#shown]!) copy.setFromMatrix(matrix);
    this.#shown = (this.#shown + 1) % this.#frames.length;
  }
}
