/** What the customer enters to create an account. */
export type SignupValues = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  secretQuestion: string;
  secretAnswer: string;
  isReceiveMarketingEmail: boolean;
  isJoinReward: boolean;
  /** The name shown in the reading community. */
  penName: string;
};

/** Creates an account and signs in with it. Gives a result code. */
export async function signupRequest(
  _values: SignupValues,
  _shouldGoToCheckout: boolean,
  _previousScreen?: string,
): Promise<string> {
  return 'unknownError';
}
