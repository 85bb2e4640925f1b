import { Image } from 'expo-image';

export type PictureSize = { width: number; height: number };

/** How large a remote picture is. The phone then has it, so that it shows at once. Fails when it can't be had. */
export async function pictureSize(address: string, headers: Record<string, string>): Promise<PictureSize> {
  const picture = await Image.loadAsync({ uri: address, headers });
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
