import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../shared';
import { makePaletteStyles } from '../tokens';
import { Text } from './Text';

/** `CustomComponent` is shown only without a label. */
type Cell = { label?: string; CustomComponent?: ReactNode };

/** Cells with the same index form a row. */
type Column = { title?: string; titleCustomComponent?: ReactNode; columns?: readonly Cell[] };

type Props = {
  matrix?: readonly Column[];
  /** Colour of the first row, the third and so on. */
  cellBackgroundColor?: string;
  alternativeCellBackgroundColor?: string;
  /** `i` is the row, `j` the column. Without this callback the cells are plain text. */
  onCellPress?: (pressed: { cell: Cell; i: number; j: number }) => void;
};

export function TableView({
  matrix = [],
  cellBackgroundColor = '#fff',
  alternativeCellBackgroundColor = '#f1f2f3',
  onCellPress,
}: Props) {
  const styles = useStyles();
  const backgrounds = [cellBackgroundColor, alternativeCellBackgroundColor];
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      // Without cells to focus, the scroll view takes the focus itself, so that the arrow keys can scroll it.
      tabIndex={onCellPress ? undefined : 0}
      style={styles.scroll}
      contentContainerStyle={styles.table}
    >
      {matrix.map(({ title, titleCustomComponent, columns = [] }, j) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: columns have no id, only a position.
        <View key={j} style={styles.column}>
          {title ? (
            <Text typography="paragraphLarge" textStyles={styles.padded} label={title} />
          ) : (
            titleCustomComponent
          )}
          {columns.map((cell, i) => (
            <TableCell
              // biome-ignore lint/suspicious/noArrayIndexKey: cells have no id, only a position.
              key={i}
              {...cell}
              onPress={onCellPress && (() => onCellPress({ cell, i, j }))}
              style={[
                styles.cell,
                { backgroundColor: backgrounds[i % 2] },
                i === columns.length - 1 && j === 0 && styles.lowerLeft,
                i === columns.length - 1 && j === matrix.length - 1 && styles.lowerRight,
              ]}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

type CellProps = Cell & { onPress?: () => void; style: StyleProp<ViewStyle> };

function TableCell({ label, CustomComponent, onPress, style }: CellProps) {
  const content = label ? <Text typography="paragraphSmall" label={label} /> : CustomComponent;
  return onPress ? (
    <Touchable onPress={onPress} style={style}>
      {content}
    </Touchable>
  ) : (
    <View style={style}>{content}</View>
  );
}

const padding = { paddingVertical: 12, paddingHorizontal: 16 };

const useStyles = makePaletteStyles(() => ({
  scroll: { flexGrow: 0 },
  table: { flexGrow: 1, borderWidth: 1, borderRadius: 8, borderColor: '#ccc', backgroundColor: '#f1f2f3' },
  column: { flexGrow: 1 },
  padded: padding,
  cell: { ...padding, flexGrow: 1, justifyContent: 'center', borderTopWidth: 1, borderTopColor: '#e6e6f0' },
  lowerLeft: { borderBottomLeftRadius: 8 },
  lowerRight: { borderBottomRightRadius: 8 },
}));
