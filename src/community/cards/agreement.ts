import type { Answer } from '../records/answer';

/** Who agrees with an answer. The customer may have changed their mind since the community told of it. */
export function agreementWith(answer: Answer, { myId, isAgreed }: { myId?: string; isAgreed: boolean }) {
  const uids = (answer.recentAgreedMembers ?? []).map(({ uid }) => uid);
  const wasCounted = answer.isAgreed || uids.some((uid) => uid === myId);
  const others = uids.filter((uid) => uid !== myId);
  return {
    userIds: isAgreed && myId ? [myId, ...others] : others,
    userCount: (answer.noteCount?.root ?? uids.length) - Number(wasCounted) + Number(isAgreed),
  };
}
