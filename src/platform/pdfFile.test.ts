/*
 * Runs loadPdf with only the download replaced, so that writing, moving and reading still go
 * through File. A test first sets what the service answers, then reads; the copy that one read
 * leaves in the cache folder is what a later one may fall back on. The order of the calls within a
 * test therefore matters, since each expectation builds on the copy left before it.
 */
import { File } from 'expo-file-system';
import { eraseMemberFiles } from './memberFiles';
import { loadPdf } from './pdfFile';

const PLAN = 'https://gym.example/files/training_plan.pdf';

/** The service's answer for the next download: a document's text, or what the download fails with. */
function answer(text: string | Error) {
  // Spying again on the same method only swaps its implementation, so the latest answer holds
  // until the next call of this function.
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (address, to) => {
    // What Java's URI says of an address that a browser would mend.
    if (/[\s[\]]|%(?![\dA-F]{2})/.test(address)) throw new Error(`Illegal character in ${address}`);
    // What breaks off leaves half a file.
    await (to as File).write(text instanceof Error ? '%PDF-half' : text);
    // Thrown only after the write, so a failed download leaves its half file in the folder and the
    // tests can tell whether it was taken for the copy.
    if (text instanceof Error) throw text;
    return to as File;
  });
}
/**
 * Decodes the base64 back into the text given to answer(). A null result would look like an empty
 * document here, so the test for null calls loadPdf directly.
 */
const read = async (address = PLAN) => atob((await loadPdf(address, new AbortController().signal)) ?? '');

const noConnection = new Error('Unable to resolve host "gym.example"');

test('a document that was read is there without a connection, never in place of a newer one, and not for others', async () => {
  answer('%PDF-1 May');
  await read();
  answer('%PDF-1 June');
  expect(await read()).toBe('%PDF-1 June');
  // Has no %PDF- near its start, so it is rejected before the move and June stays as the copy.
  answer('<h1>Log in to this Wi-Fi</h1>');
  await expect(read()).rejects.toThrow('Not a PDF');
  // The words "response has status" mark a refusal by the service. Then the error is passed on
  // although a copy exists.
  answer(new Error('Unable to download a file: response has status: 403'));
  await expect(read()).rejects.toThrow('403');

  answer(noConnection);
  expect(await read()).toBe('%PDF-1 June');
  // Another address must not find June's copy: "training_plan" is filed as "training_5Fplan", and
  // "training/plan" as "training_2Fplan".
  await expect(read(PLAN.replace('_', '/'))).rejects.toThrow(noConnection);
  await eraseMemberFiles();
  await expect(read()).rejects.toThrow(noConnection);
});

test('a document that a phone lacks the memory to read is none for its page, and an empty one is broken', async () => {
  answer('%PDF-1 May');
  // Fails a single time, at the read of the fresh file, which loadPdf turns into null instead of
  // an error.
  const reading = jest.spyOn(File.prototype, 'base64').mockRejectedValueOnce(new Error('OutOfMemoryError'));
  expect(await loadPdf(PLAN, new AbortController().signal)).toBeNull();
  reading.mockRestore();
  // Its base64 is an empty string, not null, so it goes on to the check for %PDF- and fails there.
  answer('');
  await expect(read()).rejects.toThrow('Not a PDF');
});

test('a document whose name was never made for an address is loaded', async () => {
  answer('%PDF-1 Week');
  expect(await read('https://gym.example/Week 1 [new], 100%, %C3%A5r.pdf')).toBe('%PDF-1 Week');
  // The bare % before the comma becomes %25, while %C3%A5 is already encoded and must not be
  // encoded twice.
  expect(jest.mocked(File.downloadFileAsync).mock.lastCall?.[0]).toBe(
    'https://gym.example/Week%201%20%5Bnew%5D,%20100%25,%20%C3%A5r.pdf',
  );
});
