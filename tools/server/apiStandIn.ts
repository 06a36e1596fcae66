import type { Plugin } from "vite";
import { calls } from "./calls.ts";
import { ServerState } from "./state.ts";

/** Answers the app's API on the development server, from memory. */
export function apiStandIn(): Plugin {
  const state = new ServerState();
  return {
    name: "api-stand-in",
    apply: "serve",
    configureServer({ middlewares, config: { env } }) {
      // The app has them from here, too, whether they stand in the environment or in a file.
      state.checkFactor = Number(env.VITE_CHECK_FACTOR ?? 1);
      state.checkOffset = Number(env.VITE_CHECK_OFFSET ?? 0);
      middlewares.use("/api/", (request, response) => {
        const reply = answer(state, request.url ?? "");
        response.statusCode = reply === undefined ? 404 : 200;
        response.setHeader("Content-Type", "text/plain; charset=utf-8");
        response.end(reply);
      });
    },
  };
}

/** The reply to "/<call>?<query>"; nothing for a call that there isn't. */
export function answer(state: ServerState, address: string): string | undefined {
  const [path = "", query] = address.split("?");
  const name = path.replace("/", "");
  if (!Object.hasOwn(calls, name)) return undefined;
  const reply = calls[name]!(state, Object.fromEntries(new URLSearchParams(query)));
  return typeof reply === "string" ? reply : JSON.stringify(reply);
}
