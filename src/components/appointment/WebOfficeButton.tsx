import { useState } from 'react';
import { handleOQPress } from '@/flows/web-office/handleOQPress';
import { Button } from '../button/Button';

type Props = { title: string; outline?: boolean };

/** Opens the web office in which an appointment is held. */
export function WebOfficeButton({ title, outline }: Props) {
  const [isOpening, setIsOpening] = useState(false);

  async function openOffice() {
    setIsOpening(true);
    await handleOQPress({ opensIn: 'app' });
    setIsOpening(false);
  }

  return <Button title={title} onPress={openOffice} busy={isOpening} outline={outline} fullWidth />;
}
