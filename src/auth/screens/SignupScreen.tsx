import type { LoginScreenProps } from './loginParams';

export function SignupScreen(_: LoginScreenProps) {
  return null;
}
