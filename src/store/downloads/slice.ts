import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What a screen downloads: one line of a list, as one file. */
export interface DocumentLine {
  /** The file's name without ".pdf". */
  name: string;
  /** What the document belongs to, such as a visit's id. */
  line: string;
}

/** The documents on their way, by the name of their file: no two may write one file. */
export type DownloadsState = Record<string, string | undefined>;

const initialState: DownloadsState = {};

export const downloadsSlice = createSlice({
  name: 'DOWNLOADS_REDUCER',
  initialState,
  reducers: {
    beginDownload(state, { payload }: PayloadAction<DocumentLine>) {
      state[payload.name] = payload.line;
    },
    endDownload(state, { payload }: PayloadAction<DocumentLine>) {
      delete state[payload.name];
    },
  },
});

export const { beginDownload, endDownload } = downloadsSlice.actions;
