import { getRouteParams, type AppDispatch, type ScreenProps } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { connectStyle, type Style } from '@mavlin/theme';
import { Text, Title, View } from '@mavlin/ui';
import { navigateTo } from 'mavlin.navigation';
import { useDispatch } from 'react-redux';
import { Field } from '../components/Field';
import { FormButton } from '../components/FormButton';
import { useForm } from '../components/useForm';
import { isEmail } from '../components/validation';
import { ext } from '../ext';
import { sendVerificationCodeEmail } from '../services/password';
import { text } from '../texts';
import { FormScreen } from './FormScreen';
import { useBusy } from './useBusy';
import { useTitle } from './useTitle';

interface PasswordRecoveryScreenProps extends ScreenProps { style?: Readonly<Record<string, Style>> }

/** Has a code sent, with which a forgotten password can be replaced. */
export const PasswordRecoveryScreen = connectStyle(ext('PasswordRecoveryScreen'))(({ style, ...props }: PasswordRecoveryScreenProps) => {
  useTitle(props, 'passwordRecoveryNavBarTitle');
  const dispatch = useDispatch<AppDispatch>(), [inProgress, run] = useBusy();
  const { values, check, field } = useForm({ email: getRouteParams<{ email: string }>(props).email ?? '' });

  const send = () => run(async () => {
    const email = values.email.trim();
    if (!check({ email: !isEmail(email) && 'SIGNUP_EMAIL_INVALID' })) return;
    try {
      await dispatch(sendVerificationCodeEmail(email));
      navigateTo(ext('ChangePasswordScreen'), { email });
    } catch {
      alert(text('alertErrorTitle'), text('alertTryAgainMessage'));
    }
  });

  return (
    <FormScreen>
      <View style={style?.['textContainer']}>
        <Title style={style?.['title']}>{text('changePasswordTitle')}</Title>
        <Text style={style?.['description']}>{text('passwordRecoveryDescription')}</Text>
      </View>
      <Field
        {...field('email', send)}
        label={text('emailInputCaption')}
        placeholder={text('emailPlaceholder')}
        keyboardType="email-address"
        autoComplete="email"
        style={style?.['inputWrapper']}
      />
      <FormButton title={text('sendEmailButtonText')} inProgress={inProgress} onPress={send} style={style?.['confirmButton']} />
    </FormScreen>
  );
});
