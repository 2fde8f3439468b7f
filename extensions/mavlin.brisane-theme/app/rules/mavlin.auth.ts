import { changeColorAlpha, createScopedResolver, resolveFontWeight, type Style } from '@mavlin/theme';

const resolve = createScopedResolver('mavlin.auth');

export function rules(): Style {
  const gutter = (size: string) => resolve<number>(`${size}Gutter`) ?? 0;
  const small = gutter('small'), medium = gutter('medium'), large = gutter('large');

  const input = {
    ...resolve<Style>('inputText'), height: 50, borderRadius: 6, borderWidth: 1, borderColor: resolve('inputBorderColor'), backgroundColor: resolve('inputBackgroundColor'),
  };
  const inputWrapper = { marginBottom: medium, gap: 6, 'mavlin.ui.Text': { ...resolve<Style>('inputLabelText') }, 'mavlin.ui.TextInput': input };
  const button = { width: '100%', minWidth: 140, minHeight: 48, borderRadius: 6, marginTop: small };
  const formButton = {
    ...button, backgroundColor: resolve('buttonBackgroundColor'), borderColor: resolve('buttonBorderColor'),
    'mavlin.ui.Text': { ...resolve<Style>('buttonText'), margin: 0 }, 'mavlin.ui.Spinner': { color: resolve('buttonText.color') },
  };
  const contentContainer = { paddingHorizontal: large, paddingTop: large, paddingBottom: large };
  const screen = { backgroundColor: resolve('loginAndRegisterScreenBackgroundColor'), 'mavlin.ui.ScrollView': { contentContainer } };
  const intro = {
    textContainer: { marginBottom: large, gap: small },
    title: { fontSize: 22, lineHeight: 28 },
    description: { fontSize: 15, lineHeight: 22 },
    inputWrapper,
    confirmButton: formButton,
  };
  const danger = resolve('errorText.color');

  return {
    'mavlin.auth.LoginScreen': { loginScreen: screen },
    'mavlin.auth.LoginForm': {
      inputWrapper,
      loginButton: formButton,
      // Fingers need more room than the words.
      forgotPasswordButton: { marginVertical: -12 },
      forgotPasswordText: { margin: 0, ...resolve<Style>('forgotPasswordText') },
    },
    'mavlin.auth.PasswordTextInput': {
      'mavlin.ui.TextInput': { paddingRight: 52 },
      'mavlin.ui.Button': { position: 'absolute', right: 0, top: 0, height: 50, width: 50 },
      iconColor: resolve('showPasswordButtonColor'),
    },
    'mavlin.auth.HorizontalSeparator': {
      'mavlin.ui.View': {
        flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: large,
        'mavlin.ui.View': { flex: 5, height: 1, width: '100%', marginTop: 0, backgroundColor: resolve('separatorLineColor') },
        'mavlin.ui.Text': { ...resolve<Style>('separatorText'), paddingHorizontal: medium },
      },
    },
    'mavlin.auth.AppleSignInButton': {
      appleButton: { ...button, marginTop: medium },
      black: { backgroundColor: '#000000', borderColor: '#000000', 'mavlin.ui.Text': { color: '#ffffff' } },
      white: { backgroundColor: '#ffffff', borderColor: '#000000', 'mavlin.ui.Text': { color: '#000000' } },
    },
    // In its own colours under every theme.
    'mavlin.auth.FacebookButton': {
      facebookButton: { ...button, marginTop: medium, backgroundColor: '#4267B2', borderColor: '#4267B2' },
      facebookButtonIcon: { color: '#ffffff', width: 16, height: 16 },
      facebookButtonText: { color: '#ffffff', fontFamily: 'Rubik-Regular', fontWeight: resolveFontWeight('600') },
    },
    'mavlin.auth.RegisterButton': {
      'mavlin.ui.View': {
        flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', alignSelf: 'center', marginTop: large,
        'mavlin.ui.Caption': { fontSize: 14, lineHeight: 24 },
        'mavlin.ui.Button': { 'mavlin.ui.Text': { ...resolve<Style>('createNewAccountText'), lineHeight: 24, margin: 0 } },
      },
    },
    'mavlin.auth.RegisterScreen': { registerScreen: screen },
    'mavlin.auth.RegisterForm': { inputWrapper, registerButton: formButton },
    'mavlin.auth.TermsAndPrivacy': {
      container: { alignItems: 'center', justifyContent: 'center', marginTop: medium },
      link: { margin: 0, fontWeight: resolveFontWeight('700') },
    },
    'mavlin.auth.PasswordRecoveryScreen': intro,
    'mavlin.auth.ChangePasswordScreen': intro,
    'mavlin.auth.ConfirmDeletionScreen': {
      deleteAccountDescription: { textAlign: 'center' },
      textInput: { borderWidth: 0, wiggleAnimation: { paddingHorizontal: 0 } },
      deleteAccountButtonContainer: { height: 55 },
      deleteAccountButtonText: { enabled: { color: danger }, disabled: { color: changeColorAlpha(danger, 0.5) } },
    },
  };
}
