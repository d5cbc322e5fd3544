import { StillThere } from '@/assets/drawings/waiting';
import { ThemedSvgImage, useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectGreetingName } from '@/store/patientName';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = {
  isVisible: boolean;
  title: string;
  /** Continues the sentence after the patient's first name. Begins with its own separator, such as a comma. */
  text: string;
  firstButtonText: string;
  firstButtonCallback: () => void;
  /** True while the action of the first button runs. */
  isFirstButtonBusy?: boolean;
  secondButtonText?: string;
  secondButtonCallback?: () => void;
  closeButtonCallback: () => void;
};

/** Asks a patient who has missed a call whether they still want the consultation. */
export function ModalNoShow(props: Props) {
  const colors = useColors();
  const name = useAppSelector(selectGreetingName);
  const { secondButtonText, secondButtonCallback } = props;
  return (
    <Sheet
      isVisible={props.isVisible}
      title={props.title}
      onClose={props.closeButtonCallback}
      closesBy="cross"
      isSending={props.isFirstButtonBusy}
      footer={
        <>
          <Button
            title={props.firstButtonText}
            onPress={props.firstButtonCallback}
            busy={props.isFirstButtonBusy}
            fullWidth
          />
          {secondButtonText && secondButtonCallback && (
            <Link
              label={secondButtonText}
              disabled={props.isFirstButtonBusy}
              onPress={secondButtonCallback}
            />
          )}
        </>
      }
    >
      <ThemedSvgImage svg={<StillThere />} containerStyle={{ alignSelf: 'center' }} />
      <Text>
        <Text face="bold" style={{ color: colors.primary[300] }}>
          {name}
        </Text>
        {props.text}
      </Text>
    </Sheet>
  );
}
