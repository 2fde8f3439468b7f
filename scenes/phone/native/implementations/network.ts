import type { HttpResponse } from '../../host';
import { SharedObject } from '../expoClasses';
import { host, isRefused } from '../host';

class NativeResponse extends SharedObject {
  received: HttpResponse | undefined;

  get _rawHeaders() {
    return this.received?.headers.map(([name, value]) => [name, value]) ?? [];
  }

  get status() {
    return this.received?.status ?? -1;
  }

  get statusText() {
    return '';
  }

  get url() {
    return this.received?.url ?? '';
  }

  get redirected() {
    return false;
  }

  // A copy with the `Uint8Array` of the app's own context: its libraries check for that class.
  startStreaming() {
    return new Uint8Array(this.received!.bytes);
  }

  arrayBuffer() {
    return new Uint8Array(this.received!.bytes).buffer;
  }

  text() {
    return this.received!.text;
  }
}

interface Request {
  method: string;
  headers: readonly (readonly [string, string])[];
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }

  async start(url: string, { method, headers }: Request, body: Uint8Array | null) {
    try {
      if (isRefused(url)) throw new Error('Plain HTTP is not allowed.');
      this.response.received = await host.fetch({ url, method, headers, body });
    } catch {
      throw new Error('Network request failed');
    }
  }
}

export const ExpoFetchModule = { NativeResponse, NativeRequest };
