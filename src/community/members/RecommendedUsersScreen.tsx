/*
 * Shows the readers who agree with an answer, below a header about the book selected for it. The
 * answerId from the route drives everything: it selects the book and the members from the store,
 * and Known loads by it. Until loading ends the list shows outlines, then the members, a notice
 * that nobody has agreed, or what Known shows for a failure or a closed community.
 */
import { useSelector } from 'react-redux';
import { authorNames } from '#/catalog/contributors';
import { bookForAnswerSelector } from '#/catalog/selectors';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { CommunityNotice } from '../lists/CommunityNotice';
import type { Id } from '../records/ids';
import { fetchMemberForAnswerAction, membersForAnswerSelector } from './agreeingMembers';
import { HeaderWithBook } from './HeaderWithBook';
import { Known } from './Known';
import { MembersList } from './MembersList';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__RECOMMENDED_USER]: { answerId: Id /** What was asked. */; title?: string };
  }
}

/** Who agrees that a book answers a question. */
export function RecommendedUsersScreen() {
  const { answerId } = useParams(Routes.COMMUNITY__RECOMMENDED_USER);
  // Without a book the header is left out, and the list below still loads.
  const book = useSelector((state: RootState) => bookForAnswerSelector(state, { answerId }));
  const members = useSelector((state: RootState) => membersForAnswerSelector(state, { answerId }));
  // The key mounts Known afresh for another answerId, so no result is carried over. Members
  // without a uid are dropped from the list.
  return (
    <ScreenContainer>
      {book && (
        <HeaderWithBook
          book={book}
          desc={`See who thinks ${book.name} by ${authorNames(book)} is a great response.`}
          title="Recommended"
        />
      )}
      <Known
        failure="The readers couldn't be loaded."
        key={answerId}
        outlines={<MembersList isBeginning memberIds={[]} />}
        load={() => fetchMemberForAnswerAction(answerId)}
        value={members}
      >
        {(known) => <MembersList empty={<NobodyYet />} memberIds={known.flatMap(({ uid }) => uid ?? [])} />}
      </Known>
    </ScreenContainer>
  );
}

const NobodyYet = () => (
  <CommunityNotice
    description="Readers who would recommend this book too show up here."
    title="Nobody has agreed yet"
  />
);
