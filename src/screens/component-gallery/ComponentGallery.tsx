import { KairuLogo, Space, Text } from 'kairu-app-components';
import { Touchable } from 'kairu-app-components/shared';
import { makeStyles } from 'kairu-app-components/theme';
import { Fragment, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { sections } from './groups';
import type { Example, Group, Section } from './types';

/**
 * Every component in every state, or only the components of `group` if it is not empty. Only builds for the local
 * platform have this page.
 */
export default function ComponentGallery({ group }: { group: string }) {
  const styles = useStyles();
  const hasSideIndex = useWindowDimensions().width >= 1000;
  const page = useRef<ScrollView>(null);
  const groupTops = useRef<Record<string, number>>({});
  const visibleSections = sections
    .map((section) => ({ ...section, groups: section.groups.filter(({ name }) => !group || name === group) }))
    .filter(({ groups }) => groups.length > 0);
  const scrollToGroup = (name: string) =>
    page.current?.scrollTo({ y: groupTops.current[name] ?? 0, animated: true });

  return (
    <View style={[styles.screen, hasSideIndex && styles.sideBySide]}>
      <GroupIndex isAtSide={hasSideIndex} onPress={scrollToGroup} />
      <ScrollView ref={page} role="main" tabIndex={0} style={styles.page}>
        <View style={styles.cover}>
          <View style={styles.column}>
            <KairuLogo logoTheme="fullWhite" height={28} />
            <Space size={24} />
            <Text role="heading" aria-level={1} typography="headingXLarge" color="#fff" label="Components" />
            <Text
              typography="paragraphLarge"
              color="#CDC5FF"
              label="All components of the screens, each in all its states."
            />
          </View>
        </View>
        {visibleSections.map((section) => (
          <Fragment key={section.name}>
            <SectionTitle {...section} />
            {section.groups.map((each) => (
              <View
                key={each.name}
                onLayout={(event) => {
                  groupTops.current[each.name] = event.nativeEvent.layout.y;
                }}
              >
                <GroupCard {...each} />
              </View>
            ))}
          </Fragment>
        ))}
        <Space size={48} />
      </ScrollView>
    </View>
  );
}

function GroupIndex({ isAtSide, onPress }: { isAtSide: boolean; onPress: (name: string) => void }) {
  const styles = useStyles();
  return (
    <View role="navigation" aria-label="Components" style={isAtSide ? styles.sideIndex : styles.topIndex}>
      <ScrollView
        horizontal={!isAtSide}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={isAtSide ? styles.sideEntries : styles.topEntries}
      >
        {sections.flatMap(({ groups }) =>
          groups.map(({ name }) => (
            <Touchable key={name} role="link" reach={6} onPress={() => onPress(name)} style={styles.entry}>
              <Text typography="paragraphSmall" color="#fff" label={name} />
            </Touchable>
          )),
        )}
      </ScrollView>
    </View>
  );
}

function SectionTitle({ name, source }: Section) {
  const styles = useStyles();
  return (
    <View style={[styles.column, styles.section]}>
      <Text role="heading" aria-level={2} typography="headingLarge" label={name} />
      <Text typography="paragraphSmall" color="#555567" label={source} />
    </View>
  );
}

function GroupCard({ name, about, examples }: Group) {
  const styles = useStyles();
  return (
    <View role="region" aria-label={name} style={[styles.column, styles.group]}>
      <Text role="heading" aria-level={3} typography="headingMedium" label={name} />
      <Text typography="paragraphSmall" label={about} />
      <View style={styles.card}>
        {examples.map((example) => (
          <ExampleView key={example.state} {...example} />
        ))}
      </View>
    </View>
  );
}

function ExampleView({ state, sample, isWide, isOnDark }: Example) {
  const styles = useStyles();
  return (
    <View style={[styles.example, isWide && styles.wide]}>
      <Text typography="microCopy" color="#555567" label={state} />
      <View style={isOnDark && styles.dark}>{sample}</View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.primary[500] },
  sideBySide: { flexDirection: 'row' },
  page: { flex: 1, backgroundColor: '#F4F4FA' },
  cover: { paddingTop: 40, paddingBottom: 32, backgroundColor: colors.primary[500] },
  column: { width: '100%', maxWidth: 760, alignSelf: 'center', paddingHorizontal: 20 },
  topIndex: { height: 56 },
  topEntries: { alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  sideIndex: { width: 260 },
  sideEntries: { alignItems: 'flex-start', gap: 8, padding: 20 },
  entry: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: colors.primary[400],
  },
  section: { paddingTop: 40 },
  group: { paddingTop: 32 },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 16,
    rowGap: 24,
    marginTop: 12,
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  // Narrow enough for two examples side by side on a phone, and four on a wide screen.
  example: { gap: 8, minWidth: 146, maxWidth: '100%' },
  wide: { width: '100%' },
  dark: { alignSelf: 'flex-start', padding: 8, borderRadius: 8, backgroundColor: colors.primary[500] },
}));
