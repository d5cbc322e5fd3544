import type { Translation } from '../types';
import auth from './auth.json';
import components from './components.json';
import controls from './controls.json';
import home from './home.json';
import myAppointments from './myAppointments.json';
import others from './others.json';
import screens from './screens.json';
import tags from './tags.json';

export const english: Translation = {
  components,
  controls,
  screens,
  home,
  myAppointments,
  auth,
  others,
  tags,
};
