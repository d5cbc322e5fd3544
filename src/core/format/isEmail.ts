const part = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const address = new RegExp(
  String.raw`^(?:${part}(?:\.${part})*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$`,
  'i',
);

export const isEmail = (text = '') => address.test(text);
