/*
 * Handles the files exchanged in a consultation, in two separate maps for each attendance: those
 * the patient uploads and those the professional provides. Uploads and removals change the
 * patient's map first and then tell the platform's attendances. The professional's files are made
 * on demand after the consultation has finished, and the download log marks them so that
 * `newFilesOf` stops counting them.
 */
import type { PlatformFile } from '@/core/api/types';
import { type Attendance, findAttendance } from '../attendances';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { textPdf } from '../pdf';
import type { Platform } from '../platform';
import type { Patient } from '../world';
import { momentIn } from '../world/moment';
import { forPatients, ok, refuse } from './answers';

/** The patient's files for a consultation, by file id. */
export const patientFilesOf = ownState((_: Attendance) => new Map<string, PlatformFile>());

/**
 * Stays empty until `professionalFilesOf` fills it.
 */
const filesFromProfessional = ownState((_: Attendance) => new Map<string, PlatformFile>());

/** The professional's files, created once the consultation has finished. The first one is the prescription. */
export function professionalFilesOf(attendance: Attendance, platform: Platform) {
  const files = filesFromProfessional(attendance);
  // The size check keeps later calls from creating the files again, which would lose their
  // download marks.
  if (attendance.stage === 'finished' && files.size === 0) {
    for (const [index, title] of ['Receita', 'Pedido de exame'].entries()) {
      // The attendance id and the position make the key: attendance 57 gets "57-0" for the
      // prescription and "57-1" for the exam request.
      const codigoAnexo = `${attendance.id}-${index}`;
      const content = textPdf(title);
      // The size is in millions of bytes with three decimals, so 25,000 bytes give "0.025".
      files.set(codigoAnexo, {
        codigoAnexo,
        descricao: title,
        legenda: title,
        nomeArquivo: `${title}.pdf`,
        extensaoArquivo: 'pdf',
        tamanhoArquivoEmMB: (content.length / 1_000_000).toFixed(3),
        urlDownload: platform.files.keep(content.toString('base64'), 'pdf'),
        fezDownload: false,
      });
    }
  }
  return [...files.values()];
}

/**
 * Number of files that the patient has not downloaded. Counts only consultations of the last three months, and none
 * with psychologists, who send no files.
 */
export function newFilesOf(attendance: Attendance, platform: Platform) {
  const { professional, startsAt, stage } = attendance;
  const isRecent = Date.UTC(...startsAt) > Date.UTC(...momentIn(-92, 0));
  // Returning early also avoids creating files for consultations that do not count.
  if (stage !== 'finished' || !isRecent || professional.type.id === 'PSICOLOGO') return 0;
  // Creates the files if nobody has asked for them yet, so a consultation that has just finished
  // counts 2.
  return professionalFilesOf(attendance, platform).filter(({ fezDownload }) => !fezDownload).length;
}

type PatientRequest = { patient: Patient; params: Record<string, string>; body: unknown };

function receive({ patient, params, body }: PatientRequest, platform: Platform) {
  const { idAnexo, conteudoBase64, legenda, nomeExtensao, tipoAnexoSibs, dataExame } = fieldsOf(body);
  if (!idAnexo || !conteudoBase64 || !legenda)
    return refuse(400, 'Escolha um arquivo e descreva o que ele é.');
  // Only exams need a date. For other types it is optional and left out of the record when empty.
  if (tipoAnexoSibs === 'EXAME' && !dataExame) return refuse(400, 'Informe a data do exame.');
  const attendance = findAttendance(patient, params.id);
  // An unknown consultation gets the same answer as one that is no longer open.
  if (attendance?.stage !== 'open') return refuse(404, 'Esta consulta já terminou.');
  const file = {
    idAnexo: String(idAnexo),
    legenda: String(legenda),
    nomeExtensao: String(nomeExtensao),
    ...(dataExame ? { dataExame: String(dataExame) } : {}),
    urlDownload: platform.files.keep(conteudoBase64, nomeExtensao),
  };
  // The client chooses the id, so a second upload with the same `idAnexo` replaces the first
  // entry.
  patientFilesOf(attendance).set(file.idAnexo, file);
  platform.attendances.attach(attendance.id, file);
  return ok(null);
}

function remove({ patient, params: { id, file = '' } }: PatientRequest, platform: Platform) {
  const attendance = findAttendance(patient, id);
  // `delete` returns false for an unknown file, so `detach` runs only after something was really
  // removed. A missing `file` becomes an empty text.
  if (!attendance || !patientFilesOf(attendance).delete(file)) {
    return refuse(404, 'Não encontramos este arquivo.');
  }
  platform.attendances.detach(attendance.id, file);
  return ok(null);
}

export const routes = forPatients({
  // Patients can also send files during the call.
  'POST P/atendimento/upload/anexo/:id': receive,
  'POST P/atendimento/upload/anexo/fila/:id': receive,
  'DELETE P/atendimento/:id/excluir/anexo/:file': remove,
  'GET R/fila/atendimento/excluir/anexo/:id/:file': remove,

  'POST P/atendimento/log-download-anexo': ({ patient, body }) => {
    const { idAtendimento, idAnexo, idPrescricao } = fieldsOf(body);
    const attendance = findAttendance(patient, idAtendimento);
    // Reads the map directly, so logging a download never creates files. An id that is not found
    // is ignored and still answered with success.
    const file = attendance && filesFromProfessional(attendance).get(String(idAnexo ?? idPrescricao));
    if (file) file.fezDownload = true;
    return ok(null);
  },
});
