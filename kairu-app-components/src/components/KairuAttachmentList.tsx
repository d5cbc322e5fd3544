import { Fragment, useState } from 'react';
import { type Animated, View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, variables as packageVariables, usePalette, type Variables } from '../tokens';
import { type Attachment, idOf, isOneOf, titleWithCount } from './attachments';
import { KairuLoader } from './KairuLoader';
import { Line } from './Line';
import { ProgressBar } from './ProgressBar';
import { Text } from './Text';
import { useUploadProgress } from './useUploadProgress';

type Props = {
  showTitle?: boolean;
  attachments?: readonly Attachment[];
  /** Ids of the uploaded files. */
  itemsUploaded?: readonly string[];
  /** Passed to `handleDeleteAttachment` with the id of the file. */
  tokenPreFila?: string;
  handleDeleteAttachment?: (id: string | undefined, tokenPreFila?: string) => void;
  variables?: Variables;
};

const noFiles: Attachment[] = [];
const noIds: string[] = [];

export function KairuAttachmentList({
  showTitle = true,
  attachments = noFiles,
  itemsUploaded = noIds,
  tokenPreFila,
  handleDeleteAttachment,
  variables = packageVariables,
}: Props) {
  const styles = useStyles(variables);
  const progressOf = useUploadProgress(attachments, itemsUploaded);
  const [deleting, setDeleting] = useState(noIds);
  const [knownUploads, setKnownUploads] = useState(itemsUploaded);
  if (knownUploads !== itemsUploaded) {
    setKnownUploads(itemsUploaded);
    // A new list means that the server has answered. Files that are still in it were not deleted.
    setDeleting(deleting.filter((id) => !itemsUploaded.includes(id)));
  }

  const remove = (attachment: Attachment) => {
    const id = idOf(attachment);
    handleDeleteAttachment?.(id, tokenPreFila);
    if (id !== undefined) setDeleting([...deleting, id]);
  };

  return (
    <View>
      {showTitle && (
        <Text
          aria-live="polite"
          textStyles={styles.title}
          label={titleWithCount(attachments.length, itemsUploaded.length)}
        />
      )}
      {attachments.map((attachment, index) => (
        <Fragment key={idOf(attachment) ?? index}>
          {index > 0 && <Line variables={variables} />}
          <Item
            {...attachment}
            progress={isOneOf(itemsUploaded, attachment) ? undefined : progressOf(attachment)}
            isDeleting={isOneOf(deleting, attachment)}
            onRemove={() => remove(attachment)}
            variables={variables}
          />
        </Fragment>
      ))}
    </View>
  );
}

type ItemProps = Attachment & {
  /** Value of the progress bar. Undefined once the file is uploaded. */
  progress?: Animated.Value;
  isDeleting: boolean;
  onRemove: () => void;
  variables: Variables;
};

function Item({
  legenda = '',
  nomeExtensao,
  extensaoArquivo,
  size = 0,
  progress,
  isDeleting,
  onRemove,
  variables,
}: ItemProps) {
  const styles = useStyles(variables);
  const { neutral } = usePalette();
  const isPdf = [nomeExtensao, extensaoArquivo].includes('pdf');
  const name = `${legenda}.${nomeExtensao ?? extensaoArquivo ?? ''}`;
  return (
    <View style={styles.item}>
      <View style={styles.mark}>
        {progress && !isPdf ? (
          <KairuLoader />
        ) : (
          <Icon name="file-text" size={isPdf ? 18 : 24} color={neutral[200]} />
        )}
      </View>
      <View style={styles.about}>
        <Text numberOfLines={1} typography="paragraphSmall" label={name} />
        {progress && <ProgressBar progress={progress} />}
        {!progress && size > 0 && <Text typography="microCopy" label={`${size / 1_000_000} MB`} />}
      </View>
      <Touchable
        aria-label={`${texts.remove} ${name}`}
        aria-busy={isDeleting}
        reach={13}
        onPress={onRemove}
        style={styles.remove}
      >
        {isDeleting ? (
          <KairuLoader loading animateSize />
        ) : (
          <Icon name="trash" size={18} color={neutral[200]} />
        )}
      </Touchable>
    </View>
  );
}

const useStyles = makePaletteStyles(({ neutral }, { nexaBold }) => ({
  title: { marginBottom: 8, fontFamily: nexaBold, fontSize: 16, lineHeight: 24, color: neutral[400] },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 12 },
  mark: { alignItems: 'center', width: 24 },
  about: { flex: 1, gap: 4 },
  remove: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24 },
}));
