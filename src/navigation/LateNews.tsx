import { Alert } from '#/ui/overlays/Alert';
import { Unasked } from '#/ui/overlays/Unasked';
import { markRead, useLateNews } from './tellLate';

/** What became known too late for the sheet or page that it belongs to. */
export function LateNews() {
  const news = useLateNews((late) => late.news);
  return (
    <Unasked>
      {news.map(({ id, title, body, isRead }) => (
        <Alert
          cancelText="Dismiss"
          description={body}
          isOpen={!isRead}
          key={id}
          onDismiss={() => markRead(id)}
          title={title}
        />
      ))}
    </Unasked>
  );
}
