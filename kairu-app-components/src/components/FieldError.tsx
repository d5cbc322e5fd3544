import { makePaletteStyles } from '../tokens';
import { Text } from './Text';

/** What is wrong with the field above it. */
export function FieldError({ id, message }: { id: string; message?: string }) {
  const styles = useStyles();
  return <Text id={id} aria-live="polite" typography="microCopy" textStyles={styles.error} label={message} />;
}

const useStyles = makePaletteStyles(({ danger }) => ({ error: { marginTop: 4, color: danger[300] } }));
