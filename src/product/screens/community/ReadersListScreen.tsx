/*
 * Lists the members who are reading a work, page by page. One request brings the ids of all
 * readers, and the members behind them are then fetched into the store in slices. The list is
 * given just the ids whose members have arrived, so known marks the border between loaded and
 * outstanding.
 */
import { useState } from 'react';
import { usePages } from '#/community/lists/usePages';
import { MembersList } from '#/community/members/MembersList';
import { fetchMembersAction } from '#/community/members/members';
import { emptyList } from '#/core/fallbacks';
import { storeBackDoor } from '#/core/store/backDoor';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';

const PAGE_SIZE = 20;

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__READERS_LIST]: { work_id: string };
  }
}

/** Who of the reading community is reading a work. */
export function ReadersListScreen() {
  const { work_id: workId } = useParams(Routes.PDP__READERS_LIST);
  const [readerIds, setReaderIds] = useState<readonly string[]>(emptyList);
  /** How many of them the app knows. */
  const [known, setKnown] = useState(0);

  async function loadMembers(ids: readonly string[], from: number) {
    // With 45 ids the slices are 0 to 20, 20 to 40 and 40 to 45; the next one is empty and counts
    // as loaded without a request.
    const page = ids.slice(from, from + PAGE_SIZE);
    if (page.length === 0) return 'loaded';
    const result = await storeBackDoor.dispatch(fetchMembersAction(page));
    // The border moves on success alone, so a failed page is asked for again from the same place.
    if (result === 'loaded') setKnown(from + page.length);
    return result;
  }

  const pages = usePages(workId, {
    async first() {
      // The fresh ids go straight to loadMembers, because readerIds keeps its old value until the
      // next render.
      const ids = await fetchReaderIds(workId);
      setReaderIds(ids ?? emptyList);
      return ids ? loadMembers(ids, 0) : 'failed';
    },
    next: () => loadMembers(readerIds, known),
    what: 'readers',
    nothing: { title: 'Nobody yet', description: 'Nobody in the community is reading this right now.' },
  });

  return (
    <ScreenContainer>
      <MembersList
        {...pages}
        header={<HeaderBodyText header="Currently Reading" />}
        memberIds={readerIds.slice(0, known)}
      />
    </ScreenContainer>
  );
}

const getCurrentlyReadingUsersFromWorkId = ({ workId }: { workId: string | number }) =>
  nodeJsApiRequest<{ yarnixUserIds?: string[] }>({
    method: 'GET',
    endpoint: '/v1/books/currentlyReading',
    params: { workId },
  });

async function fetchReaderIds(workId: string): Promise<readonly string[] | null> {
  const { ok, data } = await getCurrentlyReadingUsersFromWorkId({ workId });
  // An empty list is truthy and stays a list, meaning nobody is reading; null stands for a failed
  // request or a reply without the field.
  return (ok && data?.yarnixUserIds) || null;
}
