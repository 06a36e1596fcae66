import type { Scope } from "#platform/Scope";
import { EventBus, type Notice } from "./EventBus";

const app = new EventBus();
const scene = new EventBus();

/** App-wide notices: progress, login, what the host reports. */
export const MsgManager = {
  on: app.on.bind(app),
  off: app.off.bind(app),
  emit: app.emit.bind(app),
};

/** Notices from the pieces of a scene game to their page. */
export const NotificationManager = {
  registerMsg: scene.on.bind(scene),
  removeMsg: scene.off.bind(scene),
  sendMsg: scene.emit.bind(scene),
};

/** Hears an app-wide notice for as long as the scope lives. */
export function hear(scope: Scope, name: string, run: (payload: unknown) => void): void {
  const heard = ({ args }: Notice) => run(args);
  app.on(name, heard);
  scope.own(() => app.off(name, heard));
}
