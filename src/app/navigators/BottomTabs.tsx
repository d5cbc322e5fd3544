import DoctorList from '@/screens/home/doctor-list/DoctorList';
import { BottomTab, type TabScreens } from '@/screens/home/shell/BottomTab';
import { guardScreen } from '../failures/guardScreen';
import { lazyScreen } from './lazyScreen';

const screens: TabScreens = {
  start: DoctorList,
  appointments: lazyScreen(() => import('@/screens/appointments/list/MyAppointments')),
  plus: lazyScreen(() => import('@/screens/well-being/hub/HealthHome')),
  support: lazyScreen(() => import('@/screens/support/help/Faq')),
  labExams: lazyScreen(() => import('@/screens/lab-exams/dashboard/LabExamsDashboard')),
};

export const BottomTabs = () => <BottomTab screens={screens} screenLayout={guardScreen} />;
