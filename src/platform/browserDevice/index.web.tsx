import { useSyncExternalStore } from 'react';
import { Pressable, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { readState, removeNotice, watchState } from './state';

/**
 * Stand-in for what a phone shows and does outside the app: notices, which stay above the page until they are tapped,
 * and a list of the phone's steps, which only tests read.
 */
export function BrowserDevice() {
  const { steps, notices } = useSyncExternalStore(watchState, readState);

  return (
    <>
      {/* In attributes, because journeys would otherwise find these texts among those of the app. */}
      <ol hidden data-testid="device-steps">
        {steps.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: steps have no ids, and their elements keep no state.
          <li key={index} data-step={step} />
        ))}
      </ol>
      {notices.length > 0 && (
        <View style={styles.notices} pointerEvents="box-none">
          {notices.map(({ id, title, body, onPress }) => (
            <View key={id} role="status">
              <Pressable
                role="button"
                style={styles.notice}
                onPress={() => {
                  removeNotice(id);
                  onPress();
                }}
              >
                <Text style={styles.title}>{title}</Text>
                {body ? <Text style={styles.body}>{body}</Text> : null}
              </Pressable>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

// Plain objects, because the browser would have to process a style sheet at each start, and notices are rare.
const styles = {
  notices: { position: 'absolute', zIndex: 1, top: 12, left: 12, right: 12, alignItems: 'center', gap: 8 },
  notice: {
    width: 366,
    maxWidth: '100%',
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 6px 24px rgba(0, 0, 0, 0.18)',
  },
  title: { fontSize: 15, lineHeight: 20, fontWeight: '600', color: '#1c1c1e' },
  body: { fontSize: 15, lineHeight: 20, color: '#3a3a3c' },
} satisfies Record<string, ViewStyle | TextStyle>;
