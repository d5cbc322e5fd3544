/** An option to choose: the text that the patient reads, and the value that the caller receives. */
export type Option<Value extends string | number = string | number> = { label: string; value: Value };
