/*
 * Plays the native half of Expo: the base classes, the modules by name and the configs of their
 * views. A module is put together from its declared members, the classes found in the installed
 * packages and the hand-written answers of answersOf. Those answers work on the phone given to
 * createExpo, so fonts, secrets, restarts and requests go through it, while downloaded files stay
 * in a map of that one call.
 */
import { randomUUID } from 'node:crypto';
import NodeEmitter from 'node:events';
import { join } from 'node:path';
import type { Members } from './installed';
import { lazily } from './modules';
import type { Phone } from './phone';

// Expo's native modules, and the classes that they are made of.

class EventEmitter extends NodeEmitter {
  // The app gets a subscription here, not the emitter.
  override addListener(name: string, listener: () => void): never {
    super.addListener(name, listener);
    return { remove: () => this.removeListener(name, listener) } as never;
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** The app's `fetch` is Expo's, which reads the reply through these. */
class NativeResponse extends SharedObject {
  /**
   * Until a request has filled this in, the status is 0 and there are no headers.
   */
  reply = Response.error();
  get status() {
    return this.reply.status;
  }
  get _rawHeaders() {
    return [...this.reply.headers];
  }
  text() {
    return this.reply.text();
  }
}

/** One of the bundle's files, by the address that the app has for it. */
export const assetFile = (assets: string, url: string) =>
  join(assets, new URL(url, 'http://bundle').searchParams.get('hash') ?? '');

/** What Expo's modules hold where a function that does nothing will not do. */
function answersOf(phone: Phone): Record<string, object> {
  const { bundleId, fetch, fonts, assets } = phone;
  const { secrets } = phone.memory;
  class NativeRequest extends SharedObject {
    constructor(private response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: RequestInit, body?: BodyInit) {
      // The response exists before its request starts and is filled in here, so it can be read
      // once start resolves. If fetch rejects, so does start, and the earlier reply stays.
      this.response.reply = await fetch(url, { method, headers, body });
    }
    cancel() {}
  }
  // Base64 by file address: downloadFileAsync fills it and NativeFile reads it, so a file never
  // downloaded gives undefined.
  const downloads = new Map<string, string>();
  class NativeFile extends SharedObject {
    constructor(private uri: string) {
      super();
    }
    validatePath() {}
    create() {}
    listAsRecords() {
      return [];
    }
    async base64() {
      return downloads.get(this.uri);
    }
    async move() {}
  }
  return {
    ExpoApplication: { applicationId: bundleId, nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExponentConstants: { manifest: '{}' },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoFontLoader: {
      async loadAsync(family: string, url: string) {
        if (assets) fonts.files.set(family, assetFile(assets, url));
      },
    },
    ExpoCamera: { requestCameraPermissionsAsync: async () => ({ granted: true }) },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      FileSystemFile: NativeFile,
      FileSystemDirectory: NativeFile,
      async downloadFileAsync(url: string, { uri }: { uri: string }) {
        const reply = await fetch(url);
        downloads.set(uri, Buffer.from(await reply.arrayBuffer()).toString('base64'));
        return uri;
      },
    },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB' }],
      getCalendars: () => [{ timeZone: phone.timeZone }],
    },
    ExpoUpdates: {
      async reload() {
        phone.restarts += 1;
      },
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here, unlike in the map's own set.
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
  };
}

/**
 * Looked up by the exact declaring word: Constant, Property or Prop finds nothing here and becomes
 * null, so such a member exists but cannot be called.
 */
const DEFAULTS: Record<string, unknown> = { Function() {}, AsyncFunction: async () => null };
const valuesOf = (members: Members) =>
  Object.fromEntries(Object.entries(members).map(([name, kind]) => [name, DEFAULTS[kind] ?? null]));

export function createExpo(phone: Phone) {
  const answers = answersOf(phone);
  const modules = lazily((name) => {
    const offered = phone.installed.expo[name];
    if (!offered) return undefined;
    const classes = Object.entries(offered.classes).map(([className, members]) => {
      const Class = class extends SharedObject {};
      Object.assign(Class.prototype, valuesOf(members));
      return [className, Class];
    });
    // Later sources win: the NativeRequest of answersOf replaces an empty class of that name. For
    // a module that the installed packages lack, the answers are never reached.
    return Object.assign(new NativeModule(), valuesOf(offered.members), Object.fromEntries(classes), answers[name]);
  });
  const getViewConfig = (name: string, view = '') => {
    const { classes = {} } = phone.installed.expo[name] ?? {};
    // Most modules have a single view, which the app doesn't name.
    const members = classes[view] ?? Object.assign({}, ...Object.values(classes));
    // Without a known view name, the members of all the module's classes are merged. From {
    // source: 'Prop', play: 'AsyncFunction' } only source becomes a valid attribute.
    const props = Object.keys(members).filter((member) => members[member] === 'Prop');
    return { validAttributes: Object.fromEntries(props.map((prop) => [prop, true])), directEventTypes: {} };
  };
  return { EventEmitter, NativeModule, SharedObject, SharedRef, modules, getViewConfig, uuidv4: randomUUID };
}
