/** What a patient can choose: the text that she reads, and what the caller gets for it. */
export type Option<Value extends string | number = string | number> = { label: string; value: Value };
