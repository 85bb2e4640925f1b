import { SvgXml, type XmlProps } from 'react-native-svg';
import { config } from '#/core/config/config';
import { forbiddenHeaders } from '#/platform/forbiddenHeaders';
import { useLoaded } from '#/ui/screens/useLoaded';

type QFSvgUriProps = Omit<XmlProps, 'xml'> & { uri?: string };

/** A drawing from the web. While there is none, or none that can be read, nothing shows. */
export function QFSvgUri({ uri = '', ...look }: QFSvgUriProps) {
  const { data } = useLoaded(uri, fetchDrawing);
  return data ? <SvgXml onError={() => {}} xml={data} {...look} /> : null;
}

/** Some hosts of icons turn clients away by their name. */
const EMPTY_USER_AGENT_HEADERS = { 'User-Agent': '' };

async function fetchDrawing(address: string) {
  if (!address || config.configName === 'Development') return null;
  const headers = forbiddenHeaders.includes('User-Agent') ? undefined : EMPTY_USER_AGENT_HEADERS;
  return (await fetch(address, { headers })).text();
}
