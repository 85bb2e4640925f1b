import cafe from '#assets/animations/cafe.json';
import member from '#assets/animations/member.json';
import shopping from '#assets/animations/shopping.json';
import { pictureTable } from './pictureTable';

/** The welcome carousel, each slide one animation over one background, and the word mark. */
export const logInImages = {
  lotties: { cafe, member, shopping },
  images: {
    backgrounds: pictureTable({
      left: require('#assets/images/loginScreen/cafe.jpg'),
      middle: require('#assets/images/loginScreen/member.jpg'),
      right: require('#assets/images/loginScreen/shopping.jpg'),
    }),
    ...pictureTable({
      logo: require('#assets/images/loginScreen/Quillfield.png'),
    }),
  },
};
