import { View } from "#platform/view/View";

type Status = "free" | "chosen" | "joined";

/** A card that is joined with its partner in another row. */
export class LinkCard<Content extends View = View> extends View {
  /** The same for both partners. */
  pair = "";
  #status: Status = "free";

  /** A surface for each status, and what is on it. */
  constructor(
    readonly surfaces: Record<Status, View>,
    readonly content: Content,
  ) {
    super();
    this.addChild(...Object.values(surfaces), content);
    this.sized(surfaces.free.width, surfaces.free.height);
    this.status = "free";
  }

  get status(): Status {
    return this.#status;
  }

  set status(status: Status) {
    this.#status = status;
    for (const [name, surface] of Object.entries(this.surfaces)) surface.visible = name === status;
    this.zoom = status === "chosen" ? 1.08 : 1;
  }
}
