/** What the personal feed can suggest to the customer, the most welcome first. */
export const TIP_TYPE = [
  'REVIEW_APP',
  'ADD_TO_FINISHED_LIST',
  'ASK_QUESTIONS',
  'ADD_TO_READING_LIST',
  'FIND_FRIENDS',
  'CHOOSE_STORE',
  'ANSWER_QUESTIONS',
  'ORDER_FROM_CAFE',
] as const;
export type TipType = (typeof TIP_TYPE)[number];

export const TipConfig = {
  /** In one load of the feed. */
  ALLOWED_TIPS_PER_SESSION: 2,
  /** With the last of them the customer has refused the tip. */
  ALLOWED_DISMISSES: 2,
  DAYS_UNTIL_DISMISSED_AVAILABLE: 3,
  /** A tip follows every third card that shows something. */
  INSERT_POSITION: 3,

  /** After so many days a tip may be given again that the customer took up or refused; null is never. */
  RESET_DAYS: {
    REVIEW_APP: null,
    ADD_TO_FINISHED_LIST: 60,
    ASK_QUESTIONS: 7,
    ADD_TO_READING_LIST: 30,
    FIND_FRIENDS: 30,
    CHOOSE_STORE: null,
    ANSWER_QUESTIONS: 14,
    ORDER_FROM_CAFE: 60,
  } satisfies Record<TipType, number | null>,
};
