import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PasswordField } from '#/auth/account/PasswordField';
import { useAuthContext } from '#/auth/session/AuthContext';
import { LOGIN_FORM, SERVER_LOGIN } from '#/auth/session/loginForms';
import { debug, type LoginCredentials } from '#/core/ports';
import { uiLoginInProgressSelector } from '#/core/selectors/status';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { phoneSystem } from '#/platform/os';
import { getPagelyn } from '#/platform/pagelynSignIn';
import { useRecentSearches } from '#/search/RecentSearchContext';
import { Button } from '#/ui/buttons/Button';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { FormError } from '#/ui/fields/FormError';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { TextField } from '#/ui/fields/TextField';
import { useReturnKey } from '#/ui/fields/useReturnKey';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { BiometricsToggle } from './BiometricsToggle';
import type { LoginParams } from './loginParams';
import { checkLoginField } from './loginRules';
import { RewardsBanner } from './RewardsBanner';
import { SignInLegalText } from './SignInLegalText';
import { showLoginFailedToast, submitLogin } from './submitLogin';
import type { KeptCredentials } from './useKeptCredentials';

type LoginFormProps = { keptCredentials: KeptCredentials; params: LoginParams };

const nothingTyped: LoginCredentials = { username: '', password: '' };

/** Signs in by e-mail address and password. */
export function LoginForm({ keptCredentials, params }: LoginFormProps) {
  const [typed, setTyped] = useState(nothingTyped);
  const [shouldKeep, setShouldKeep] = useState(false);
  const returnKey = useReturnKey<keyof LoginCredentials>();
  const isBusy = useSelector(uiLoginInProgressSelector);
  const serverError = useFieldError(SERVER_LOGIN, 'loginError');
  const toast = useToast();
  useFilledInCredentials(params, setTyped);

  // A password manager fills in both fields at once.
  const fill = (field: keyof LoginCredentials) => (text: string) =>
    setTyped((others) => ({ ...others, [field]: text }));

  const endEditing = (field: keyof LoginCredentials) => () => {
    if (!checkLoginField(field, typed[field])) return;
    fill(field)(typed[field].trim());
    if (field === 'username') keptCredentials.forgetKept();
  };

  const submit = async () => {
    if (isBusy) return;
    if (debug().checkForDebugModeCodes(typed.username)) return;
    useRecentSearches.getState().clearTerms();

    const credentials = { username: typed.username.trim(), password: typed.password.trim() };
    const areInOrder = [
      checkLoginField('username', credentials.username),
      checkLoginField('password', credentials.password),
    ];
    if (areInOrder.includes(false)) return;

    const shouldGoToCheckout = params.isCheckingoutCart;
    const outcome = await submitLogin({ credentials, shouldKeep, shouldGoToCheckout });
    if (outcome === 'failed') showLoginFailedToast(toast);
  };

  return (
    <>
      <ScrollContainer contentContainerStyle={styles.form} withAnchor>
        <RewardsBanner />
        <FieldColumn>
          <TextField
            {...returnKey('username', 'password')}
            accessibilityLabel="Your email address, edit box"
            accessibilityRole={fieldRole}
            autoCapitalize="none"
            autoComplete="username"
            autoCorrect={false}
            disabled={isBusy}
            formFieldId="username"
            formId={LOGIN_FORM}
            keyboardType="email-address"
            label="Email"
            onBlur={endEditing('username')}
            onChange={fill('username')}
            pronunciateError
            testID="loginForm_emailAddress"
            textContentType="emailAddress"
            value={typed.username}
          />
          <View style={styles.password}>
            <PasswordField
              {...returnKey('password', submit)}
              accessibilityLabel="Password, edix box"
              accessibilityRole={fieldRole}
              disabled={isBusy}
              formFieldId="password"
              formId={LOGIN_FORM}
              label="Password"
              onBlur={endEditing('password')}
              onChange={fill('password')}
              pronunciateError
              showHideTestID="loginForm_password_showHideButton"
              submitBehavior="submit"
              testID="loginForm_password"
              value={typed.password}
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
function useFilledInCredentials({ _email, _password }: LoginParams, setTyped: (credentials: LoginCredentials) => void) {
  useEffect(() => {
    getPagelyn().then((pagelyn) => {
      if (pagelyn) setTyped({ username: pagelyn.currentEmail, password: pagelyn.currentPass });
    });
  }, [setTyped]);

  useEffect(() => {
    if (_email && _password) setTyped({ username: _email, password: _password });
  }, [_email, _password, setTyped]);

  const isPasswordReset = useAuthContext((auth) => auth.passwordReset);
  useEffect(() => {
    if (!isPasswordReset) return;
    setTyped(nothingTyped);
    useAuthContext.getState().setPasswordReset(false);
  }, [isPasswordReset, setTyped]);
}

// The labels say already that these are edit boxes.
const fieldRole = phoneSystem === 'ios' ? 'none' : 'text';

const styles = StyleSheet.create({
  form: { gap: 16, paddingTop: theme.spacing(4) },
  password: { gap: 4 },
});
