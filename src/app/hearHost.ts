/*
 * Turns messages from the native app into app state and notices. hearHost registers one listener,
 * which picks an entry of the table by the message's head; the entry keeps values in DBCenter or
 * the store, emits a notice on MsgManager, or does both.
 */
import { MsgManager } from "#core/buses";
import { DBCenter } from "#course/DBCenter";
import { host } from "#platform/host";
import { store } from "#platform/store";

/** What the native app tells, by the head of its message. */
const heads: Record<string, (first: string, second: string) => void> = {
  deviceIdRes: (id, type) => {
    DBCenter.deviceId = id;
    DBCenter.deviceType = type;
  },
  updateGameScuccess: (version) => {
    store.set("version", version);
    DBCenter.updateGameProgress = "101";
    MsgManager.emit("updateGameProgress");
  },
  updateGameProgress: (progress) => {
    DBCenter.updateGameProgress = progress;
    MsgManager.emit("updateGameProgress");
  },
  apkInfo: (info) => {
    DBCenter.apkInfo = info;
  },
  isShowAppMarket: (flag) => {
    DBCenter.isShowAppMarket = flag;
    MsgManager.emit("isShowAppMarket");
  },
  writeBishun: (stroke) => MsgManager.emit("updateWriteBishun", stroke),
  writeRes: () => MsgManager.emit("updateWriteRes"),
  bihuaRes: () => MsgManager.emit("updateBihuaRes"),
  hasNet: (flag) => {
    DBCenter.hasNet = flag;
  },
};

export function hearHost(): void {
  host.onMessage((head, first = "", second = "") => {
    // The device's id is in there, so only the head is logged.
    console.log(`message from native : ${head}`);
    // A plain lookup would also find what objects inherit: the head toString would call
    // Object.prototype's function. A head without an entry of its own is dropped.
    if (Object.hasOwn(heads, head)) heads[head]!(first, second);
  });
}
