import { KairuLogo, makeStyles, Space, Text, Touchable } from 'kairu-app-components';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { groups } from './groups';
import type { Example, Group } from './types';

/** Every component in every state. Only builds for the local platform have this page. */
export default function ComponentGallery() {
  const styles = useStyles();
  const page = useRef<ScrollView>(null);
  const tops = useRef<Record<string, number>>({});
  const goTo = (name: string) =>
    page.current?.scrollTo({ y: (tops.current[name] ?? 0) - INDEX_HEIGHT, animated: true });

  return (
    <ScrollView ref={page} stickyHeaderIndices={[1]} style={styles.page}>
      <View style={styles.cover}>
        <KairuLogo logoTheme="fullWhite" height={28} />
        <Space size={24} />
        <Text role="heading" aria-level={1} typography="headingXLarge" color="#fff" label="Components" />
        <Text
          typography="paragraphLarge"
          color="#CDC5FF"
          label="What the screens are made of, each in all its states."
        />
      </View>
      <GroupIndex onPress={goTo} />
      {groups.map((group) => (
        <View
          key={group.name}
          onLayout={(event) => {
            tops.current[group.name] = event.nativeEvent.layout.y;
          }}
        >
          <GroupCard {...group} />
        </View>
      ))}
      <Space size={48} />
    </ScrollView>
  );
}

const INDEX_HEIGHT = 56;

function GroupIndex({ onPress }: { onPress: (name: string) => void }) {
  const styles = useStyles();
  return (
    <View style={styles.index}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.indexLine}>
        {groups.map(({ name }) => (
          <Touchable key={name} role="link" reach={6} onPress={() => onPress(name)} style={styles.indexEntry}>
            <Text typography="paragraphSmall" color="#1900AF" label={name} />
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

function GroupCard({ name, about, examples }: Group) {
  const styles = useStyles();
  return (
    <View role="region" aria-label={name} style={styles.group}>
      <Text role="heading" aria-level={2} typography="headingMedium" label={name} />
      <Text typography="paragraphSmall" label={about} />
      <View style={styles.card}>
        {examples.map((example) => (
          <Shown key={example.state} {...example} />
        ))}
      </View>
    </View>
  );
}

function Shown({ state, sample, isWide, isOnDark }: Example) {
  const styles = useStyles();
  return (
    <View style={[styles.example, isWide && styles.wide]}>
      <Text typography="microCopy" color="#555567" label={state} />
      <View style={isOnDark && styles.dark}>{sample}</View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: '#F4F4FA' },
  cover: { paddingHorizontal: 20, paddingTop: 56, paddingBottom: 32, backgroundColor: '#0A0A32' },
  index: {
    height: INDEX_HEIGHT,
    backgroundColor: '#fff',
    borderBottomWidth: 1,
    borderBottomColor: '#E6E6F0',
  },
  indexLine: { alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  indexEntry: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 16, backgroundColor: '#EEEBFF' },
  group: { width: '100%', maxWidth: 760, alignSelf: 'center', paddingHorizontal: 20, paddingTop: 32 },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 24,
    marginTop: 12,
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  example: { gap: 8, maxWidth: '100%' },
  wide: { width: '100%' },
  dark: { padding: 12, borderRadius: 8, backgroundColor: '#0A0A32' },
}));
