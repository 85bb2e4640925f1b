/*
 * Checks the queue of writes against a mocked storage whose writes take different times.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { keyValue } from './keyValue';

test('writes land in the order in which they were asked for, also after a failed one', async () => {
  const stored: string[] = [];
  jest.mocked(AsyncStorage.setItem).mockImplementation(async (_, text) => {
    // Run side by side, "quick" would land 20 ms before "slow"; only queueing gives the expected
    // order.
    await new Promise((resolve) => setTimeout(resolve, text === 'slow' ? 20 : 0));
    if (text === 'refused') throw new Error('The phone is full');
    stored.push(text);
  });
  const refused = keyValue.set('config', 'refused');
  keyValue.set('config', 'slow');
  keyValue.set('config', 'quick');
  await expect(refused).rejects.toThrow('The phone is full');
  // A read waits for all earlier writes, so nothing else needs awaiting here.
  await keyValue.get('config');
  expect(stored).toEqual(['slow', 'quick']);
});
