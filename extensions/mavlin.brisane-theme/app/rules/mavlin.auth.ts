import {
  createScopedResolver,
  defineRules,
  dimensionRelativeToIphone,
  resolveFontWeight,
  type Style,
} from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.auth');

export function rules(): Style {
  const gutter = (size: string) => resolve<number>(`${size}Gutter`) ?? 0;
  const small = gutter('small');
  const medium = gutter('medium');
  const large = gutter('large');
  const backgroundColor = resolve('loginAndRegisterScreenBackgroundColor');

  const inputHeight = 50;
  const input = {
    ...resolve<Style>('inputText'),
    height: inputHeight,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: resolve('inputBorderColor'),
    backgroundColor: resolve('inputBackgroundColor'),
  };
  const danger = { color: resolve('errorText.color') };
  const button = { width: '100%', minWidth: 140, borderRadius: 6, marginTop: small };

  return defineRules({
    'mavlin.auth.FormScreen': {
      screen: { backgroundColor },
      aboveKeyboard: { flex: 1 },
      scrollView: { contentContainer: { paddingHorizontal: large, paddingVertical: large } },
      // Here and not in the field's own rule, so that a single form can override it.
      'mavlin.ui.TextInput': input,
    },
    'mavlin.auth.Field': {
      container: { gap: 6, marginBottom: medium },
      // With a large font the link beside the label moves to the next line.
      labelContainer: { flexWrap: 'wrap', columnGap: small },
      label: resolve<Style>('inputLabelText'),
    },
    'mavlin.auth.PasswordTextInput': {
      paddingRight: inputHeight,
      iconColor: resolve('showPasswordButtonColor'),
      'mavlin.ui.Button': {
        position: 'absolute',
        top: 0,
        right: 0,
        width: inputHeight,
        height: inputHeight,
      },
    },
    'mavlin.auth.FormButton': {
      ...button,
      // The button is disabled while it shows a spinner, but shouldn't look disabled.
      opacity: 1,
      backgroundColor: resolve('buttonBackgroundColor'),
      borderColor: resolve('buttonBorderColor'),
      'mavlin.ui.Text': { ...resolve<Style>('buttonText'), margin: 0 },
      'mavlin.ui.Spinner': { color: resolve('buttonText.color') },
    },
    'mavlin.auth.TextLink': {
      // Keeps the distance to the neighbours small, since the touchable is larger than its text.
      button: { marginVertical: -small },
      text: resolve<Style>('forgotPasswordText'),
      '.strong': { text: resolve<Style>('createNewAccountText') },
      '.below-field': { button: { alignSelf: 'flex-start', marginTop: -medium, marginBottom: 0 } },
    },
    'mavlin.auth.ConsentCheckbox': {
      row: { paddingHorizontal: 0, backgroundColor },
      icon: { color: resolve('featuredColor'), marginRight: 12 },
      error: { marginBottom: small },
    },
    'mavlin.auth.RegisterButton': {
      'mavlin.ui.View': {
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent: 'center',
        gap: small,
        marginTop: large,
      },
      'mavlin.ui.Caption': { fontSize: 14, lineHeight: 24 },
    },
    'mavlin.auth.TermsAndPrivacy': {
      'mavlin.ui.View': {
        alignItems: 'center',
        justifyContent: 'center',
        marginTop: medium,
        'mavlin.ui.View': { marginTop: 0 },
      },
    },

    'mavlin.auth.HorizontalSeparator': {
      'mavlin.ui.View': {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        marginTop: large,
        'mavlin.ui.View': {
          flex: 5,
          height: 1,
          marginTop: 0,
          backgroundColor: resolve('separatorLineColor'),
        },
      },
      'mavlin.ui.Text': { ...resolve<Style>('separatorText'), marginHorizontal: medium },
    },
    'mavlin.auth.AppleSignInButton': {
      appleButton: {
        width: '100%',
        minWidth: 140,
        height: 44,
        alignSelf: 'center',
        marginTop: medium,
      },
    },
    // The same colours in every theme.
    'mavlin.auth.FacebookButton': {
      facebookButton: {
        ...button,
        marginTop: medium,
        backgroundColor: '#4267B2',
        borderColor: '#4267B2',
      },
      facebookButtonIcon: { color: '#ffffff', width: 16, height: 16 },
      facebookButtonText: {
        color: '#ffffff',
        fontFamily: 'Rubik-Regular',
        fontWeight: resolveFontWeight('600'),
      },
    },

    'mavlin.auth.ConfirmDeletionScreen': {
      deleteAccountDescription: { textAlign: 'center' },
      textInput: { marginTop: large },
      deleteAccountButtonContainer: { height: dimensionRelativeToIphone(55), marginTop: medium },
      // The same colour, since a disabled button is transparent as a whole.
      deleteAccountButtonText: { enabled: danger, disabled: danger },
    },
  });
}
