const env = import.meta.env;

/** Where parents have the app from, and can read who offers it. */
const SOURCE = env.VITE_STAND_IN === "1" ? "见提供本应用的网站" : "见应用商店中本应用的页面";

/** What belongs to a deployment and not to the code; set at build time, see "Settings" in the README. */
export const Config = {
  /** The server's API, with a closing "/". */
  apiUrl: env.VITE_API_URL ?? "api/",
  /** The package that the host downloads for an update. */
  updateUrl: env.VITE_UPDATE_URL ?? "",
  /** The two numbers of the challenge's check value, shared with the server. */
  checkFactor: Number(env.VITE_CHECK_FACTOR ?? 1),
  checkOffset: Number(env.VITE_CHECK_OFFSET ?? 0),
  /** The app market's ids of the courses' apps, as in "zm=100,zmVireo=101". */
  marketApps: Object.fromEntries(
    (env.VITE_MARKET_APPS ?? "").split(",").map((app: string) => app.split("=")),
  ) as Record<string, string | undefined>,
  /** Who answers for the app, as the agreements tell parents; and the app's package identifier. */
  operator: {
    name: env.VITE_OPERATOR_NAME ?? SOURCE,
    address: env.VITE_OPERATOR_ADDRESS ?? SOURCE,
    contact: env.VITE_OPERATOR_CONTACT ?? SOURCE,
  },
  packageId: env.VITE_PACKAGE_ID ?? SOURCE,
};
