// Put into a page before it loads. Finds what is on the stage of a build, which knows nothing of being watched.
(() => {
  let renderer;
  // The drawing library's hook for tools.
  globalThis.__PIXI_RENDERER_INIT__ = (made) => {
    renderer = made;
  };

  const topScreen = () => renderer?.lastObjectRendered?.children[0]?.children.slice(-1)[0];
  const partOf = (path) => path.split(".").reduce((owner, name) => owner?.[name], topScreen());
  const isSeen = (view) => view.visible && view.scale.x !== 0 && (!view.parent || isSeen(view.parent));

  const bitmaps = new Set();
  const decode = createImageBitmap;
  globalThis.createImageBitmap = async (...given) => {
    const bitmap = await decode(...given);
    bitmaps.add(bitmap);
    eyes.mostDecoded = Math.max(eyes.mostDecoded, eyes.decoded());
    return bitmap;
  };

  const holdsBlank = (view) =>
    (view.texture?.source?.address && view.texture.source.pixelWidth === 1) || view.children.some(holdsBlank);

  const eyes = {
    /** Whether the topmost screen has one of these members. */
    has: (paths) => paths.some((path) => partOf(path) !== undefined),

    /** Where on the page the first of these parts is that the topmost screen shows: its middle, or a spot in it. */
    find(paths, [across, down] = [0.5, 0.5]) {
      const part = paths.map(partOf).find((view) => view && isSeen(view));
      if (!part) return undefined;
      const { x, y, width, height } = part.box();
      const spot = part.toGlobal({ x: x + width * across, y: y + height * down });
      return { x: spot.x, y: spot.y };
    },

    read: (path) => partOf(path).text,

    scrollTo(path) {
      const part = partOf(path);
      const scroller = part.parent.parent;
      scroller.scrollX = part.x - scroller.width / 2;
    },

    /** Whether every picture on the stage has its pixels. */
    isWhole: () => !holdsBlank(renderer.lastObjectRendered),

    /** Width x height x 4 of all decoded pictures; one that is closed has no size. */
    decoded: () => [...bitmaps].reduce((sum, { width, height }) => sum + width * height * 4, 0),
    mostDecoded: 0,

    /**
     * Lets every frame count for a tenth of a second more than it took, and leaves out the painting: without a graphics
     * card it would fall seconds behind, and whoever closes the browser waits for it.
     */
    hurry() {
      WebGL2RenderingContext.prototype.drawElements = () => {};
      const request = requestAnimationFrame;
      let gained = 0;
      globalThis.requestAnimationFrame = (step) =>
        request((now) => {
          gained += 100;
          step(now + gained);
        });
    },
  };
  globalThis.eyes = eyes;
})();
