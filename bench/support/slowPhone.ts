import type { CDPSession } from '@playwright/test';

/** Slows the page down, as on a slow phone with a mobile network. */
export async function emulateSlowPhone(session: CDPSession): Promise<void> {
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    // 1.6 Mbit/s with compressed scripts. Here they are not compressed, and three times as large.
    downloadThroughput: 600_000,
    uploadThroughput: 200_000,
  });
}
