import { View } from "#platform/view/View";

/** A card is refused while a wrong line blinks. */
type Status = "free" | "chosen" | "joined" | "refused";

/** A card that is joined with its partner in another row. */
export class LinkCard<Content extends View = View> extends View {
  /** The same for both partners. */
  pair = "";
  #status: Status = "free";

  /** A surface for each status, some perhaps the same, and what is on it. */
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
    for (const surface of Object.values(this.surfaces)) surface.visible = surface === this.surfaces[status];
    this.zoom = status === "chosen" ? 1.08 : 1;
  }
}
