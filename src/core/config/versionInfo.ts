import { useEffect, useState } from 'react';
import { device } from '#/platform/device';
import { config } from './config';

/** What a version screen shows about the installed build. */
export type VersionInfo = {
  nativeVersion: string;
  nativeBuildNumber: string;
  lastCommitSHA: string;
  environment: string;
  deployment: string;
  buildType: string;
  updateLabel: string;
  platform: 'ios' | 'android';
  platformVersion: string;
};

/** "Production" or "QA", unless the build names its stage: decides which content host the app reads. */
export function getDeploymentCategory({ releaseStage, configName } = config as DeploymentFacts) {
  return releaseStage ?? (configName === 'Production' ? 'Production' : 'QA');
}

type DeploymentFacts = { releaseStage: string | null; configName: string };

export const getBuildType = async () => 'Release';
export const getUpdateLabel = async () => 'N/A';

export async function fetchVersionInfo(): Promise<VersionInfo> {
  return {
    nativeVersion: device.nativeVersion,
    nativeBuildNumber: device.nativeBuildNumber,
    lastCommitSHA: 'N/A',
    environment: config.configName,
    deployment: getDeploymentCategory(),
    buildType: await getBuildType(),
    updateLabel: await getUpdateLabel(),
    platform: device.platform,
    platformVersion: device.platformVersion,
  };
}

/** The build facts for a screen: null on its first drawing. */
export function useVersionInfo() {
  const [info, setInfo] = useState<VersionInfo | null>(null);
  useEffect(() => {
    let isShown = true;
    fetchVersionInfo().then((fetched) => {
      if (isShown) setInfo(fetched);
    });
    return () => {
      isShown = false;
    };
  }, []);
  return info;
}
