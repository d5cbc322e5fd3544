import type { portuguese } from './pt-BR';

type Catalogue = typeof portuguese;

type Path<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string ? Key : `${Key}.${Path<Texts[Key]>}`;
}[keyof Texts & string];

type Partially<Texts> = { [Key in keyof Texts]?: Texts[Key] extends string ? string : Partially<Texts[Key]> };

/** Every text's full key, such as `auth:login.connectionProblem`. */
export type TextKey = {
  [Namespace in keyof Catalogue]: `${Namespace}:${Path<Catalogue[Namespace]>}`;
}[keyof Catalogue];

/** Another language: it has every text that patients see. Events that it doesn't name keep their Portuguese name. */
export type Translation = Omit<Catalogue, 'tags' | 'tagsORQUILO'> & {
  tags: Partially<Catalogue['tags']>;
};
