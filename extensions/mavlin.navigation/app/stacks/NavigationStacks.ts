import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ScreenComponent } from '@mavlin/core';

type ScreenOptions =
  | StackNavigationOptions
  | ((screen: { navigation: object; route: object }) => StackNavigationOptions);

interface StackListeners {
  readonly state?: (event: { data: { state?: { readonly index?: number } } }) => void;
}

/** A stack of screens of its own, beside the shortcuts: a login, a form, a question. */
export interface StackConfig {
  /** The extension's id. */
  readonly name: string;
  /** The first one opens, unless `navigatorOptions` names another. */
  readonly screens: readonly { readonly name: string; readonly component: ScreenComponent }[];
  readonly screenOptions?: ScreenOptions;
  readonly navigatorOptions?: {
    readonly initialRouteName?: string;
    readonly screenListeners?: StackListeners;
  };
  /**
   * A root stack covers the main layout (the default); another one stands inside it, with its tab
   * bar or drawer.
   */
  readonly rootStack?: boolean;
}

const stacks: StackConfig[] = [];

export const NavigationStacks = {
  registerNavigationStack(config: StackConfig): void {
    stacks.push(config);
  },
  removeNavigationStack(name: string): void {
    for (let i = stacks.length - 1; i >= 0; i--) if (stacks[i]!.name === name) stacks.splice(i, 1);
  },
  getRegisteredStacks: (): readonly StackConfig[] => stacks,
};
