import { config } from '#/core/config/config';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';

type PasswordReply = CommerceReply<unknown, { securityQuestion: string; encodedUserId: string }>;

/** These calls serve people who can't sign in, so they carry no session. None of them raises. */
const post = (endpoint: string, data: object) =>
  commercePost<PasswordReply>(
    `/my-account/${endpoint}`,
    { clientId: config.api.atgGateway.clientId, ...data },
    { useNoAuthEndpoint: true },
  ).catch(getStandardFailureAPIResponse);

/** Has an e-mail sent with a way to a new password. */
export const atgResetPassword = (userEmail: string) => post('resetPasswordByEmail', { userEmail });

/** Gives the security question of an account. */
export const forgotPassword = (userEmail: string) => post('forgotPassword', { userEmail });

/** Gives the encoded user id under which a new password may be set. The question is sent as its text. */
export const validateSecurityAnswer = (userEmail: string, securityQuestion: string, securityAnswer: string) =>
  post('validateSecurityAnswer', { userEmail, securityQuestion, securityAnswer });

export type NewPassword = { password: string; confirmPassword: string; encodedUserId: string; clientId?: string };

export const confirmPasswordApi = (newPassword: NewPassword) => post('confirmPassword', newPassword);
