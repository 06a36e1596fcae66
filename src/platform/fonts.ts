const FOLDER = "resource/assets/pack/fonts/";

/** The fonts that texts are drawn with; they must be there before the first text is. */
const fonts: Record<string, string> = {
  "ZCOOL KuaiLe": "title.woff2",
  Fredoka: "round.woff2",
  Andika: "letters.woff2",
};

/** A font that can't be had leaves its texts to the system's. */
export async function loadFonts(): Promise<void> {
  await Promise.all(
    Object.entries(fonts).map(async ([family, file]) => {
      const font = new FontFace(family, `url(${FOLDER}${file})`);
      document.fonts.add(await font.load().catch(() => font));
    }),
  );
}
