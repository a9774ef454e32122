import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What a screen downloads: one line of a list, as one file. */
export interface DocumentLine {
  /** The file's name without ".pdf". Another document may have it, too. */
  name: string;
  /** What the document belongs to, such as a visit's id. */
  line: string;
  /** Of two buttons for one document, only the pressed one is busy. */
  place?: string;
}

/** The documents on their way. */
export type DownloadsState = DocumentLine[];

const initialState: DownloadsState = [];

export const downloadsSlice = createSlice({
  name: 'DOWNLOADS_REDUCER',
  initialState,
  reducers: {
    beginDownload(state, { payload }: PayloadAction<DocumentLine>) {
      state.push(payload);
    },
    endDownload: (state, { payload }: PayloadAction<DocumentLine>) =>
      state.filter(({ name, line }) => name !== payload.name || line !== payload.line),
  },
});

export const { beginDownload, endDownload } = downloadsSlice.actions;
