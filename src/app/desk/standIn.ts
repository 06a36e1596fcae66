/** Plays the native app's part on a developer's desk. */
const answers: Record<string, () => string[]> = {
  getDeviceId: () => ["deviceIdRes|desk|Android"],
  apkInfo: () => ["apkInfo|desk"],
  isShowAppMarket: () => ["isShowAppMarket|1"],
};

window.sendToNative ??= (message) => {
  console.info("to the host:", message);
  const head = message.split("|")[0]!;
  for (const answer of answers[head]?.() ?? []) setTimeout(() => window.sendToJS?.(answer));
};

export {};
