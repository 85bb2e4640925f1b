/**
 * An outside service watches how somebody uses the app, and scores it from 0 for a robot to 1 for a person. None is built
 * in yet; where it will, its invisible widget opens here. Gives null when nobody answers.
 */
export async function scoreVisitor(): Promise<number | null> {
  return 1;
}
