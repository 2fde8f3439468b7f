import { getRouteParams, type AppDispatch, type ScreenProps, type Screens } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { useOneAtATime } from 'mavlin.application';
import { useNavigation } from '@react-navigation/native';
import { navigateTo, useHeaderTitle } from 'mavlin.navigation';
import { useDispatch } from 'react-redux';
import { Field } from '../components/Field';
import { FormButton } from '../components/FormButton';
import { Intro } from '../components/Intro';
import { useForm } from '../components/useForm';
import { cleanName, isEmail } from '../components/validation';
import { ext } from '../ext';
import { sendVerificationCodeEmail } from '../services/password';
import { text } from '../texts';
import { FormScreen } from './FormScreen';
import { showFailureAlert } from './showFailureAlert';

interface Props extends ScreenProps {
  style: {
    textContainer?: Style;
    title?: Style;
    description?: Style;
    inputCaption?: Style;
    emailInput?: Style;
    confirmButton?: Style;
  };
}

declare module '@mavlin/core' {
  interface Screens {
    'mavlin.auth.PasswordRecoveryScreen': { email: string };
  }
}

function PlainPasswordRecoveryScreen({ style, ...props }: Props) {
  useHeaderTitle(props.navigation, text('passwordRecoveryNavBarTitle'));
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { isRunning: inProgress, run } = useOneAtATime();
  const { values, check, field } = useForm({
    email: getRouteParams<Screens['mavlin.auth.PasswordRecoveryScreen']>(props).email ?? '',
  });

  const send = () =>
    run(async () => {
      const email = cleanName(values.email);
      if (!check({ email: !isEmail(email) && 'SIGNUP_EMAIL_INVALID' })) return;
      try {
        await dispatch(sendVerificationCodeEmail(email));
        // She may have left this screen meanwhile.
        if (navigation.isFocused()) navigateTo(ext('ChangePasswordScreen'), { email });
      } catch (failure) {
        showFailureAlert(failure);
      }
    });

  return (
    <FormScreen>
      <Intro
        title={text('changePasswordTitle')}
        description={text('passwordRecoveryDescription')}
        style={style}
      />
      <Field
        {...field('email', send)}
        label={text('emailInputCaption')}
        placeholder={text('emailPlaceholder')}
        keyboardType="email-address"
        autoComplete="email"
        style={{ label: style.inputCaption, input: style.emailInput }}
      />
      <FormButton
        title={text('sendEmailButtonText')}
        inProgress={inProgress}
        onPress={send}
        style={style.confirmButton}
      />
    </FormScreen>
  );
}

/** Here a user who has forgotten her password has a code sent to her by e-mail. */
export const PasswordRecoveryScreen = connectStyle(ext('PasswordRecoveryScreen'))(
  PlainPasswordRecoveryScreen,
);
