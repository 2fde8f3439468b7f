import { device, soon } from '../host';

function show(title: string, message: string, buttons: readonly (readonly [string, () => void])[]) {
  device.alert = {
    title,
    message,
    buttons: buttons.map(([text, act]) => ({
      text,
      press() {
        device.alert = undefined;
        soon(act);
      },
    })),
  };
}

const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 } as const;

type AndroidAlert = Readonly<
  Partial<Record<keyof typeof BUTTONS, string>> & { title: string; message: string }
>;

export const DialogManagerAndroid = {
  getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS }),
  showAlert(
    alert: AndroidAlert,
    _failed: unknown,
    pressed: (action: string, button: number) => void,
  ) {
    const names = (Object.keys(BUTTONS) as (keyof typeof BUTTONS)[]).filter((name) => alert[name]);
    show(
      alert.title,
      alert.message,
      names.map((name) => [
        alert[name]!,
        () => {
          pressed('buttonClicked', BUTTONS[name]);
        },
      ]),
    );
  },
};

interface IosAlert {
  title?: string;
  message?: string;
  buttons?: readonly Readonly<Record<string, string>>[];
}

export const AlertManager = {
  alertWithArgs(
    { title = '', message = '', buttons = [] }: IosAlert,
    pressed: (button: number, text: string) => void,
  ) {
    const named = buttons.flatMap((button) => Object.entries(button));
    show(
      title,
      message,
      (named.length ? named : [['0', 'OK'] as const]).map(([place, text]) => [
        text,
        () => {
          pressed(Number(place), '');
        },
      ]),
    );
  },
};
