import { memo, useEffect, useEffectEvent, useState } from 'react';
import { CQContentLoading } from './CQContentLoading';
import { CQContentRenderer } from './CQContentRenderer';
import { type CQContentSource, CQContentTemplate, type CQDocumentOptions } from './cqDocument';
import { CQContentLoader, getURIWithTimestampCacheBuster } from './cqLoader';

export type CQContentProps = CQDocumentOptions & {
  cqContent: CQContentSource;
  /** Room under the content for a bar with a button. */
  isBottomPaddingForCta?: boolean;
  /** The customer has pressed the link about free shipping. */
  onPressLink?: () => void;
};

/** Content that the shop's editors write, as high as it is. Its links lead to the app's screens. */
export function CQContent({ cqContent, isBottomPaddingForCta, onPressLink, ...options }: CQContentProps) {
  const document = useDocument(cqContent, options);
  if (document === null) return <CQContentLoading />;
  return (
    <CQContentRenderer content={document} isBottomPaddingForCta={isBottomPaddingForCta} onPressLink={onPressLink} />
  );
}

/** The same for screens that are often drawn anew: nothing but other content changes it. */
export const CQContentRenderGate = memo(
  CQContent,
  ({ cqContent: shown }, { cqContent: next }) => shown.source === next.source && shown.markdown === next.markdown,
);

/** The document around the content, or null until it has been loaded. */
function useDocument({ source, markdown, stylesheet }: CQContentSource, options: CQDocumentOptions) {
  const [document, setDocument] = useState<string | null>(null);
  const compose = useEffectEvent((content: string) => CQContentTemplate(content, stylesheet ?? '', options));

  useEffect(() => {
    let isWanted = true;
    CQContentLoader({ url: getURIWithTimestampCacheBuster(source), raw: markdown }).then((content) => {
      if (isWanted) setDocument(compose(content));
    });
    return () => {
      isWanted = false;
      setDocument(null);
    };
  }, [source, markdown]);

  return document;
}
