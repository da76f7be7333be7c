// Starts the app's phone bundle in this process, with stand-ins for the native half. One phone for each process.
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundles } from './app.ts';
import { type Platform, readExpoSpecs, readReactNativeSpecs } from './contracts.ts';
import { installEngine, run } from './engine.ts';
import { guard, report, setSourceMap } from './faults.ts';
import { countModules, noteFrame } from './modules.ts';
import { animations } from './native/animation.ts';
import { makeExpo } from './native/expo.ts';
import { libraryModules, viewStands } from './native/libraries.ts';
import { makeModule } from './native/modules.ts';
import { networking, type Sandbox } from './native/network.ts';
import { olderModules } from './native/olderModules.ts';
import { type Device, reactNativeModules } from './native/reactNative.ts';
import { leave, makeScreen } from './native/screen.ts';
import { emptyStorage, type PhoneStorage } from './native/storage.ts';
import { videoViewEnters } from './native/video.ts';

export interface PhoneOptions {
  platform: Platform;
  sandbox: Sandbox;
  /** The link that the member tapped to open the app. */
  link?: string;
  /** Of an earlier start. */
  storage?: PhoneStorage;
}

/** Modules that the app asked for and the phone doesn't have: some are asked for in case they are there. */
export const missing = new Set<string>();

export function startPhone({ platform, sandbox, link, storage = emptyStorage() }: PhoneOptions): Device {
  const callable: Record<string, () => Record<string, (...values: unknown[]) => void>> = {};
  const emit = (event: string, data?: unknown) => {
    if (event === 'appStateDidChange') leave((data as { app_state: string }).app_state === 'background');
    guard(() => callable.RCTDeviceEventEmitter?.().emit?.(event, data));
  };
  const device: Device = { platform, link, emit, asked: [] };

  const native = readReactNativeSpecs(platform);
  const expoSpecs = readExpoSpecs(platform);
  installEngine();
  const behaviours = {
    ...reactNativeModules(device),
    ...libraryModules(device, storage),
    ...networking(device, sandbox),
    [platform === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: animations(),
  };
  const modules = olderModules(platform);
  const findModule = (name: string) => {
    const [spec, behaviour] = [native.modules.get(name), behaviours[name]];
    if (spec && behaviour) modules[name] ??= makeModule(spec, behaviour);
    if (!modules[name]) missing.add(name);
    return modules[name] ?? null;
  };

  Object.assign(globalThis, {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, find: (typeof callable)[string]) => {
      callable[name] = find;
    },
    RN$handleException: (error: unknown, isFatal: boolean) => {
      report(isFatal ? 'crash' : 'console', error);
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_, name) => (typeof name === 'string' ? findModule(name) : undefined), has: () => true },
    ),
    __nativeComponentRegistry__hasComponent: (name: string) => native.views.has(name) && name !== 'DebuggingOverlay',
    nativeFabricUIManager: makeScreen(platform, native.views, {
      onMount: viewStands,
      onEnter: videoViewEnters,
      onFrame: noteFrame,
    }),
    expo: makeExpo(device, sandbox, storage, expoSpecs),
  });

  const [file = ''] = globSync(`_expo/static/js/${platform}/*.js`, { cwd: bundles });
  const bundle = join(bundles, file);
  setSourceMap(`${bundle}.map`);
  guard(() => run(countModules(readFileSync(bundle, 'utf8'))));
  const { RN$AppRegistry: registry } = globalThis as unknown as Record<
    string,
    Record<string, (...values: unknown[]) => void>
  >;
  guard(() => registry?.runApplication?.('main', { rootTag: 1, fabric: true, initialProps: {} }, 0));
  return device;
}
