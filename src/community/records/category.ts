import { needed, readList } from '#/core/http/records';
import { theme } from '#/ui/theme/theme';
import { byId, type Id } from './ids';

/** A genre whose readers ask and answer one another. */
export type Community = {
  id: Id;
  name: string;
  tag?: string;
  questionCount?: number;
  memberCount?: number;
  creationDate?: string;
  activeDate?: string;
  type?: string;
  displayed?: boolean;
  recentMembers?: unknown[];
  /** The colour is written in six digits, without "#". */
  customAttributes?: { themeColor?: string };
};

/** As the reading community sends it. */
export type RawCategory = Partial<Omit<Community, 'id' | 'tag'>> & { _id: Id; href?: string };

const asCommunity = ({ _id, href, ...community }: RawCategory): Community => ({
  name: '',
  ...community,
  id: needed(_id),
  tag: href,
});

/** With a colour in any case. */
export const normalizeCategoryData = (raw: RawCategory) => ({
  customAttributes: { themeColor: 'ff00ff' },
  ...asCommunity(raw),
});

export const normalizeCommunitiesCategoriesReponseData = (rawCategories?: readonly RawCategory[] | null) =>
  byId(readList(rawCategories, asCommunity));

/** Grey where the community has told none. */
export const themeColorOf = ({ customAttributes }: Partial<Community>) =>
  customAttributes?.themeColor ? `#${customAttributes.themeColor}` : theme.palette.grey3;
