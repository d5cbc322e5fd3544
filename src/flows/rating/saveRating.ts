import { type AttendanceRating, postRating } from '@/core/api/rating';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';

type Navigation = { navigate(name: 'Home', params: { screen: 'BottomTabs' }): void };

/** Sends a rating while the patient has already moved on; only a failure speaks up, and leads home. */
export async function saveRating(rating: AttendanceRating, token: string, navigation: Navigation) {
  const answer = await postRating(rating, token);
  if (answer.kind === 'accepted') return;
  const reason = answer.kind === 'refused' ? answer.msg : undefined;
  showAlert({ title: t('others:util.helpers.ops'), message: reason || t('others:util.helpers.error') });
  navigation.navigate('Home', { screen: 'BottomTabs' });
}
