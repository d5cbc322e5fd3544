import { isDocument, isImage, newAttachmentItem } from './attachmentItem';

it.each([
  ['a picture by its extension', { nomeExtensao: 'jpeg' }, true, false],
  ['a picture from a camera that writes capitals', { nomeExtensao: 'JPG' }, true, false],
  ['a document of a keyed collection', ['a1', { extensaoArquivo: 'pdf' }] as [string, object], false, true],
  ['a picture by its path', { pathS3: 'folder/name.png' }, true, false],
  ['a path with a dot in its name tells nothing', { pathS3: 'folder/name.part.jpg' }, false, false],
  ['a file without any extension', {}, false, false],
])('%s', (_, item, image, document) => {
  expect([isImage(item), isDocument(item)]).toEqual([image, document]);
});

it('takes the first address of a list, and "pdf" for want of an extension', () => {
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
