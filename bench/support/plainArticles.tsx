import { getRouteParams, type ScreenProps } from '@mavlin/core';
import { push } from 'mavlin.navigation';
import { Image, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import type { Article } from '../../sample/content';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fffdf9' },
  field: { height: 30, marginHorizontal: 8, marginVertical: 7, backgroundColor: '#f7efe9' },
  picker: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: '#e6dacf',
  },
  thumbnail: { width: 67, height: 67, marginRight: 16, borderRadius: 4 },
  rowTitle: { flex: 1, fontSize: 15, fontWeight: '700', lineHeight: 23 },
  picture: { width: '100%', height: 300 },
  title: { fontSize: 20, fontWeight: '700', textAlign: 'center', padding: 16 },
  author: { fontSize: 12, textAlign: 'center' },
  body: { padding: 16 },
  heading: { fontSize: 20, fontWeight: '700', marginTop: 24 },
  text: { fontSize: 15, lineHeight: 23, marginBottom: 16 },
});

const pictureOf = ({ image }: Article) => ({ uri: `/sample/pictures/${image}` });

declare module '@mavlin/core' {
  interface Screens {
    'bench.plain.Article': { article: Article };
  }
}

/**
 * A list of articles and the article itself, with the same content as in the app, in plain React
 * Native views. Their texts are parsed in advance.
 */
export function makePlainScreens(articles: readonly Article[]) {
  const bodies = new Map(
    articles.map((article) => [
      article,
      Array.from(
        new DOMParser()
          .parseFromString(article.body, 'text/html')
          .querySelectorAll('p, li, h2, th, td'),
        ({ tagName, textContent }) => ({ isHeading: tagName === 'H2', text: textContent }),
      ),
    ]),
  );

  const List = ({ navigation }: ScreenProps) => (
    <View style={styles.page}>
      <TextInput placeholder="Search" style={styles.field} />
      <View style={styles.picker}>
        <Text>First trimester</Text>
      </View>
      <ScrollView>
        {articles.map((article) => (
          <Pressable
            key={article.id}
            style={styles.row}
            onPress={() => push(navigation, 'bench.plain.Article', { article })}
          >
            <Image source={pictureOf(article)} style={styles.thumbnail} />
            <Text style={styles.rowTitle}>{article.title.toUpperCase()}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );

  function PlainArticle(props: ScreenProps) {
    const article = getRouteParams<{ article: Article }>(props).article!;
    return (
      <ScrollView style={styles.page}>
        <Image source={pictureOf(article)} style={styles.picture} />
        <Text style={styles.title}>{article.title.toUpperCase()}</Text>
        <Text style={styles.author}>{article.newsAuthor}</Text>
        <View style={styles.body}>
          {bodies.get(article)?.map(({ isHeading, text }, index) => (
            <Text key={index} style={isHeading ? styles.heading : styles.text}>
              {text}
            </Text>
          ))}
        </View>
      </ScrollView>
    );
  }

  return { List, Article: PlainArticle };
}
