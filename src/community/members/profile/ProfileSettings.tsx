/*
 * Shows the rows of the settings and carries out those that act on the spot. Names come from two
 * places: the real name from the customer's account, the pen name from the community profile
 * passed in. The editing rows merely navigate, while the privacy switch and the reset of the Not
 * Interested list both pass through save, which runs the change and reports its outcome in a
 * toast. The reset goes through an Alert first, opened by local state.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type Outcome, problemOf } from '#/core/change';
import { debug } from '#/core/ports';
import type { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { clearMyNotInterestedList } from '#/library/notInterested';
import { updatePrivacyAction } from '#/library/privacy';
import { myNotInterestedList } from '#/library/selectors';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { useBusy } from '#/ui/buttons/useBusy';
import { TitledSwitch } from '#/ui/fields/TitledSwitch';
import { Icon } from '#/ui/Icon';
import { Alert } from '#/ui/overlays/Alert';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast, showErrorToast } from '#/ui/toasts/toasts';
import { myNodePrivacySelector } from '../../me/selectors';

const NOT_SAVED = "Your change couldn't be saved. Please try again.";

/** The rows of the settings: each leads to a page, or acts by itself. */
export function ProfileSettings({ yarnixProfile }: { yarnixProfile: { name: string } }) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  // May be undefined; the Name row then joins no parts and shows an empty text. With a first name
  // alone, filter(Boolean) drops the missing part, so no stray space is left.
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  const notInterested = useSelector(myNotInterestedList);
  // While the privacy record or its profile part is absent, the customer counts as public. The
  // switch saves the opposite of this value and ignores what it is handed, so the value must come
  // from the store and not from a local copy.
  const { profile: { public: isPublic = true } = {} } = useSelector(myNodePrivacySelector);
  // Opens the Alert. Pressing the row sets it to whether the list has entries: with 0 books it
  // stays false and nothing opens, with 3 the question appears.
  const [isResetting, setIsResetting] = useState(false);
  const toast = useToast();
  const { run } = useBusy();
  // Takes a function rather than a promise, so that the change starts inside run and not before
  // it.
  const save = (change: () => Promise<Outcome>) =>
    run(async () => {
      const outcome = await change();
      // The problem and success are looked at separately: an outcome that is not 'done' and gives
      // no problem text shows no toast at all.
      const problem = problemOf(outcome, NOT_SAVED);
      if (problem) showErrorToast(problem, toast);
      if (outcome.kind === 'done') showChangesSavedToast(toast);
    });

  const edit = <Icon source={icons.settingEdit} />;
  return (
    <>
      <TitledSectionRow
        details={[profile?.firstName, profile?.lastName].filter(Boolean).join(' ')}
        icon={edit}
        onPress={() => navigate(Routes.PROFILE__EDIT_NAME)}
        title="Name"
      />
      <TitledSectionRow
        details={yarnixProfile.name}
        icon={edit}
        onPress={() => navigate(Routes.PROFILE__EDIT_PEN_NAME)}
        title="Pen Name"
      />
      <TitledSectionRow
        details="Forgot your password? Change that here too."
        icon={edit}
        onPress={() => navigate(Routes.PROFILE__EDIT_PASSWORD)}
        title="Change Password"
      />
      <TitledSectionRow details="Public profiles' lists are visible" title="Profile Privacy">
        <TitledSwitch
          accessibilityLabel="Profile Privacy"
          activeValue={isPublic}
          leftText="Public"
          onValueChange={() => save(() => dispatch(updatePrivacyAction({ profile: !isPublic })))}
          rightText="Private"
          values={[true, false]}
        />
      </TitledSectionRow>
      <TitledSectionRow details="Allow push notifications to get the latest updates" title="Push Notifications">
        <TitledSwitch
          accessibilityLabel="Push Notifications"
          activeValue=""
          leftText="On"
          onValueChange={() => {}}
          rightText="Off"
          values={['on', 'off']}
        />
      </TitledSectionRow>
      <TitledSectionRow
        details={`Reset ${notInterested.length} books that you are not interested`}
        icon={<Icon color={theme.palette.supportingError} source={icons.delete} />}
        onPress={() => setIsResetting(notInterested.length > 0)}
        title={'"Not Interested" Recommendations'}
      />
      <TitledSectionRow
        details="Find a problem? Hoping for more? Let us know."
        onPress={() => debug().sendMailLogs()}
        title="Send Feedback"
      />
      <TitledSectionRow
        details="Terms, Conditions, and App Details"
        icon={<Icon source={icons.forward} />}
        onPress={() => navigate(Routes.PROFILE__LEGAL)}
        title="Legal and Policies"
      />
      <Alert
        buttons={[
          { title: 'reset list', warning: true, onPress: () => void save(() => dispatch(clearMyNotInterestedList())) },
        ]}
        cancelText="Not Now"
        description="All books you've marked as Not Interested in recommendations will be cleared and can be recommended."
        isOpen={isResetting}
        onDismiss={() => setIsResetting(false)}
        title="Not Interested Recommendations"
      />
    </>
  );
}
