import { requireOptionalNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';

const MAX_LENGTH = 1_000_000;
const KEPT_LENGTH = 500_000;

type BackupExclusion = { exclude(uri: string): void };

/** The address of a file in a folder of the app's documents that no backup of the phone takes along. */
export function fileOutsideBackups(folderName: string, name: string) {
  const folder = new Directory(Paths.document, folderName);
  folder.create({ idempotent: true, intermediates: true });
  requireOptionalNativeModule<BackupExclusion>('BackupExclusion')?.exclude(folder.uri);
  return new File(folder, name).uri;
}

/** Adds a text to the end of a file, which loses its oldest part when it has grown too long. */
export function appendText(path: string, text: string) {
  const file = new File(path);
  if ((file.size ?? 0) > MAX_LENGTH) file.writeSync(file.textSync().slice(-KEPT_LENGTH));
  file.writeSync(text, { append: true });
}

/** Empties a file that exists. */
export const clearText = (path: string) => new File(path).writeSync('');

export const readText = (path: string) => new File(path).text();
