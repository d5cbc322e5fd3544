import DoctorList from '@/screens/home/doctor-list/DoctorList';
import { BottomTab, type TabScreens } from '@/screens/home/shell/BottomTab';
import { guardScreen } from '../failures/guardScreen';
import { onFirstOpening } from './onFirstOpening';

const screens: TabScreens = {
  start: DoctorList,
  appointments: onFirstOpening(() => import('@/screens/appointments/list/MyAppointments')),
  plus: onFirstOpening(() => import('@/screens/well-being/hub/HealthHome')),
  support: onFirstOpening(() => import('@/screens/support/help/Faq')),
  labExams: onFirstOpening(() => import('@/screens/lab-exams/dashboard/LabExamsDashboard')),
};

export const BottomTabs = () => <BottomTab screens={screens} screenLayout={guardScreen} />;
