import type { CDPSession } from '@playwright/test';

/** From now on the page runs as on a slow phone over a mobile network. */
export async function likeASlowPhone(session: CDPSession): Promise<void> {
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    // 1.6 Mbit/s for packed scripts: here they come unpacked, three times as large.
    downloadThroughput: 600_000,
    uploadThroughput: 200_000,
  });
}
