import { isDocument, isImage, newAttachmentItem } from './attachmentItem';

it.each([
  ['recognises a picture by its extension', { nomeExtensao: 'jpeg' }, true, false],
  ['recognises a picture whose extension is in capitals', { nomeExtensao: 'JPG' }, true, false],
  [
    'recognises a document in a pair of key and record',
    ['a1', { extensaoArquivo: 'pdf' }] as [string, object],
    false,
    true,
  ],
  ['recognises a picture by its path', { pathS3: 'folder/name.png' }, true, false],
  ['recognises nothing by a path with two dots', { pathS3: 'folder/name.part.jpg' }, false, false],
  ['recognises nothing without an extension', {}, false, false],
])('%s', (_, item, image, document) => {
  expect([isImage(item), isDocument(item)]).toEqual([image, document]);
});

it('takes the first address of a list, and "pdf" if there is no extension', () => {
  expect(
    newAttachmentItem({ codigoAnexo: 7, urlDownloadList: ['https://a', 'https://b'] }, false, 3),
  ).toEqual({
    name: undefined,
    uri: 'https://a',
    key: 7,
    extension: 'pdf',
    isLocal: false,
    haveName: false,
    idAtendimento: 3,
    anexoProfissional: undefined,
    nomeArquivo: undefined,
    isPrescription: undefined,
  });
});
