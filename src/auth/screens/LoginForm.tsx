import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PasswordField } from '#/auth/account/PasswordField';
import { uiLoginInProgressSelector } from '#/auth/selectors';
import { debug, type LoginCredentials } from '#/core/ports';
import { isValidEmail } from '#/core/text/text';
import { useCustomer } from '#/customer/customer';
import { LOGIN_FORM, SERVER_LOGIN } from '#/customer/session/loginForms';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { getPagelyn } from '#/platform/pagelynSignIn';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { Button } from '#/ui/buttons/Button';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { FormError } from '#/ui/fields/FormError';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { theme } from '#/ui/theme/theme';
import { usePageToast } from '#/ui/toasts/usePageToast';
import { BiometricsToggle } from './BiometricsToggle';
import type { LoginParams } from './loginParams';
import { loginRules } from './loginRules';
import { RewardsBanner } from './RewardsBanner';
import { SignInLegalText } from './SignInLegalText';
import { showLoginFailedToast, submitLogin } from './submitLogin';
import type { KeptCredentials } from './useKeptCredentials';

type LoginFormProps = { keptCredentials: KeptCredentials; params: LoginParams };

const nothingTyped: LoginCredentials = { username: '', password: '' };

/** Signs in by e-mail address and password. */
export function LoginForm({ keptCredentials, params }: LoginFormProps) {
  const [shouldKeep, setShouldKeep] = useState(false);
  const isBusy = useSelector(uiLoginInProgressSelector);
  const serverError = useFieldError(SERVER_LOGIN, 'loginError');
  const toast = usePageToast();

  const signIn = async (credentials: LoginCredentials) => {
    const outcome = await submitLogin({ credentials, shouldKeep, shouldGoToCheckout: params.isCheckingoutCart });
    if (outcome === 'failed') showLoginFailedToast(toast);
  };
  const form = useForm({ id: LOGIN_FORM, initial: nothingTyped, rules: loginRules, onSubmit: signIn });
  const email = form.field('username');
  useFilledInCredentials(params, form.change);

  const submit = () => {
    if (isBusy) return;
    // The code is no address, but nothing is wrong with it.
    if (debug().checkForDebugModeCodes(email.value)) return form.forgive();
    useRecentSearches.getState().clearTerms();
    form.submit();
  };

  return (
    <>
      <ScrollContainer contentContainerStyle={styles.form} withAnchor>
        <RewardsBanner />
        <FieldColumn>
          <TextField
            {...email}
            accessibilityLabel="Your email address, edit box"
            autoCapitalize="none"
            autoComplete="username"
            autoCorrect={false}
            disabled={isBusy}
            keyboardType="email-address"
            label="Email"
            onBlur={() => {
              email.onBlur();
              if (isValidEmail(email.value.trim())) keptCredentials.forgetKept();
            }}
            testID="loginForm_emailAddress"
          />
          <View style={styles.password}>
            <PasswordField
              {...form.field('password')}
              accessibilityLabel="Password, edix box"
              disabled={isBusy}
              label="Password"
              onSubmitEditing={submit}
              showHideTestID="loginForm_password_showHideButton"
              testID="loginForm_password"
            />
            <FormError>{isBusy ? undefined : serverError}</FormError>
          </View>
        </FieldColumn>
        <BiometricsToggle
          keptCredentials={keptCredentials}
          setStoreCredentials={setShouldKeep}
          storeCredentials={shouldKeep}
        />
        <SignInLegalText />
        <Button
          center
          linkGreen
          onPress={() => navigate(Routes.PASSWORD__ASSISTANT)}
          size="small"
          testID="loginForm_resetPasswordButton"
        >
          RESET PASSWORD
        </Button>
      </ScrollContainer>
      <Button
        accessibilityLabel={isBusy ? 'Loading...' : 'Continue'}
        accessibilityRole={isBusy ? 'none' : 'button'}
        isAnchor
        onPress={submit}
        showSpinner={isBusy}
        testID="loginForm_continueButton"
        variant="contained"
      >
        Continue
      </Button>
    </>
  );
}

/** What the customer need not type again. */
function useFilledInCredentials({ _email, _password }: LoginParams, fillIn: (credentials: LoginCredentials) => void) {
  const fill = useEffectEvent(fillIn);
  useEffect(() => {
    getPagelyn().then((pagelyn) => {
      if (pagelyn) fill({ username: pagelyn.currentEmail, password: pagelyn.currentPass });
    });
  }, []);

  useEffect(() => {
    if (_email && _password) fill({ username: _email, password: _password });
  }, [_email, _password]);

  const isPasswordReset = useCustomer((auth) => auth.passwordReset);
  useEffect(() => {
    if (!isPasswordReset) return;
    fill(nothingTyped);
    useCustomer.setState({ passwordReset: false });
  }, [isPasswordReset]);
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: theme.spacing(4) },
  password: { gap: 4 },
});
