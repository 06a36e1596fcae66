import { single } from "../core/single";
import { res } from "../platform/resources/Resources";

/** Loads one group for one caller. */
export class ResourceUtils {
  static getInstance(): ResourceUtils {
    return single(ResourceUtils);
  }

  createGroup(group: string, keys: string[]): void {
    res.createGroup(group, keys);
  }

  /** A group that fails counts as complete. */
  async loadGroup(
    group: string,
    onComplete: () => void,
    onProgress?: (loaded: number, total: number) => void,
  ): Promise<void> {
    let loaded = 0;
    const isWhole = await res.loadGroup(group, () => onProgress?.(++loaded, res.groupSize(group)));
    if (!isWhole) console.log(`${group}资源组有资源加载失败`);
    onComplete();
  }
}
