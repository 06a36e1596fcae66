// Put into a page before the app. Phones have a graphics card, so the app is to draw here as there, though the processor
// plays the card: it would tell that by the card's name.
{
  const { getExtension } = WebGL2RenderingContext.prototype;
  WebGL2RenderingContext.prototype.getExtension = function (name) {
    return name === "WEBGL_debug_renderer_info" ? null : getExtension.call(this, name);
  };
}
