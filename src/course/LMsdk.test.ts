import { expect, onTestFinished, test, vi } from "vitest";
import { reportProgress } from "./LMsdk";

test("several reports take one connection, and one that fails holds up no other", async () => {
  const sent: string[] = [];
  const answers: ((reply: Response) => void)[] = [];
  vi.stubGlobal("fetch", (address: string) => {
    sent.push(address.match(/lessons=(\w+)/)![1]!);
    return new Promise((answer) => answers.push(answer));
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  for (const lessons of ["zm_B_learn", "py_o_learn", "sx_2_1"])
    reportProgress({ type: 3, userId: 7, token: "t", lessons });
  await vi.waitFor(() => expect(sent).toEqual(["zm_B_learn"]));
  answers[0]!(new Response("", { status: 500 }));
  await vi.waitFor(() => expect(sent).toEqual(["zm_B_learn", "py_o_learn"]));
  answers[1]!(new Response("1"));
  await vi.waitFor(() => expect(sent).toHaveLength(3));
  answers[2]!(new Response("1"));
});
