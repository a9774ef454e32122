/** Services in trouble send a page in place of a document, as if all were well. Some PDFs begin after a few blanks. */
export const isPdf = (content: Uint8Array) =>
  String.fromCharCode(...content.subarray(0, 1024)).includes('%PDF-');
