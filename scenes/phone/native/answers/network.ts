import type { Answer } from '../../host';
import { SharedObject } from '../expoClasses';
import { host } from '../host';

class NativeResponse extends SharedObject {
  answer: Answer | undefined;

  get _rawHeaders() {
    return this.answer?.headers.map(([name, value]) => [name, value]) ?? [];
  }

  get status() {
    return this.answer?.status ?? -1;
  }

  get statusText() {
    return '';
  }

  get url() {
    return this.answer?.address ?? '';
  }

  get redirected() {
    return false;
  }

  // In the app's own memory: its libraries know their classes from there.
  startStreaming() {
    return new Uint8Array(this.answer!.bytes);
  }

  arrayBuffer() {
    return new Uint8Array(this.answer!.bytes).buffer;
  }

  text() {
    return this.answer!.text;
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

  async start(address: string, { method, headers }: Request, body: Uint8Array | null) {
    try {
      this.response.answer = await host.fetch({ address, method, headers, body });
    } catch {
      throw new Error('Network request failed');
    }
  }
}

export const ExpoFetchModule = { NativeResponse, NativeRequest };
