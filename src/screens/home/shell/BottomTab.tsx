import type { ComponentProps, ComponentType } from 'react';
import { OverlayLoader } from '@/components/loader/OverlayLoader';
import { tabNames } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectIsSigningIn } from '@/store/slices/auth';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { AppointmentNotices } from './AppointmentNotices';
import { TabBar } from './TabBar';
import { type TabBarProps, Tabs } from './TabNavigator';
import { type Tab, tabsFor } from './tabsFor';
import { useBookingWish } from './useBookingWish';
import { useLinkPath } from './useLinkPath';
import { useCouponReset, useEntranceGuard, useFocusTasks, useNoWayBack } from './useShellFocus';

export type TabScreens = Record<Tab | 'labExams', ComponentType>;

type Props = Pick<ComponentProps<typeof Tabs.Navigator>, 'screenLayout'> & { screens: TabScreens };

/** The signed-in shell. It stays below every other screen of the home side. */
export function BottomTab({ screens, screenLayout }: Props) {
  const profile = useAppSelector(selectChosenProfile);
  const clinic = useAppSelector(selectClinicData);
  const isSigningIn = useAppSelector(selectIsSigningIn);
  const tabs = tabsFor(clinic, profile);

  useEntranceGuard();
  useNoWayBack();
  useFocusTasks();
  useCouponReset();
  useLinkPath();
  useBookingWish();

  return (
    <>
      <Tabs.Navigator
        initialRouteName={tabNames.start()}
        backBehavior="initialRoute"
        screenLayout={screenLayout}
        tabBar={(props: TabBarProps) => <TabBar tabs={tabs} {...props} />}
      >
        {tabs.map((tab) => (
          <Tabs.Screen key={tab} name={tabNames[tab](profile)} component={screens[tab]} />
        ))}
        <Tabs.Screen name="LabExamsDashboard" component={screens.labExams} />
      </Tabs.Navigator>
      <AppointmentNotices />
      <OverlayLoader loading={isSigningIn} />
    </>
  );
}
