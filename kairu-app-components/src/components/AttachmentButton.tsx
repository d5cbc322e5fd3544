import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { variables as packageVariables, type Variables } from '../tokens';
import { type Attachment, freeMegabytes } from './attachments';
import { KairuButton } from './KairuButton';
import { KairuSimpleModal } from './KairuSimpleModal';
import { TitledCard } from './TitledCard';
import { attachmentOf, type Refusal, useAttachmentChoice } from './useAttachmentChoice';

type Props = {
  title?: string;
  /** Caption of the next file. */
  fileName?: string;
  date?: unknown;
  type?: string;
  /** Files that are attached already. */
  attachments?: readonly Attachment[];
  disabled?: boolean;
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  variables?: Variables;
  /** Receives the picked file. The caller has to upload it. */
  handleUploadAttachment?: (attachment: Attachment) => void;
};

const none: Attachment[] = [];

export function AttachmentButton({
  title = 'Selecionar arquivo',
  fileName,
  date,
  type,
  attachments = none,
  disabled,
  busy,
  style,
  variables = packageVariables,
  handleUploadAttachment,
}: Props) {
  const { question, close, openMenu, ...sources } = useAttachmentChoice({
    attachments,
    onPicked: (file) =>
      handleUploadAttachment?.({ ...attachmentOf(file), date, tipoAnexo: type, legenda: fileName }),
  });
  const refusal = question && question !== 'action' && question !== 'import' ? question : undefined;

  return (
    <>
      <KairuButton
        size="sm"
        fullWidth
        title={title}
        disabled={disabled}
        busy={busy}
        style={style}
        onPress={openMenu}
      />
      <Choice
        isVisible={question === 'action'}
        title="O que deseja fazer?"
        options={{ 'Tirar foto': sources.takePhoto, Importar: sources.import }}
        onClose={close}
        variables={variables}
      />
      <Choice
        isVisible={question === 'import'}
        title="O que deseja importar?"
        options={{ Arquivos: sources.pickDocument, Galeria: sources.pickPhoto }}
        onClose={close}
        variables={variables}
      />
      <KairuSimpleModal
        modalVisible={refusal !== undefined}
        {...noticeOf(refusal, attachments)}
        onPress={close}
        variables={variables}
      />
    </>
  );
}

type ChoiceProps = Omit<ComponentProps<typeof TitledCard>, 'children'> & {
  options: Record<string, () => void>;
};

const Choice = ({ options, ...card }: ChoiceProps) => (
  <TitledCard {...card}>
    <View style={styles.choice}>
      {Object.entries(options).map(([title, pick]) => (
        <KairuButton key={title} width={120} title={title} onPress={pick} />
      ))}
    </View>
  </TitledCard>
);

function noticeOf(refusal: Refusal | undefined, attachments: readonly Attachment[]) {
  switch (refusal) {
    case 'duplicate':
      return { modalMessage: 'Arquivo já enviado!', subtitle: 'Por favor, selecione outro arquivo.' };
    case 'size':
      return {
        modalMessage: 'Arquivo muito grande!',
        subtitle: `Por favor, selecione arquivos menores de ${freeMegabytes(attachments)}MB.`,
      };
    case 'offline':
      return {
        modalMessage: 'Você está sem conexão!',
        subtitle: 'Não é possível anexar arquivos sem uma conexão com a internet.',
      };
    default:
      return {
        modalMessage: 'Não foi possível ler este arquivo.',
        subtitle: 'Por favor, selecione outro arquivo.',
      };
  }
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12, padding: 20 },
});
