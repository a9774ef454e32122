/*
 * Offers Expo's file classes over the map of texts in the phone's memory, so files last as long as
 * that memory does. Objects hold only an address and look it up at each call, so several can stand
 * for one file. Downloads come over the line and land in the same map.
 */
import type { Clock } from './clock';
import { SharedObject } from './expoObjects';
import type { Line } from './line';
import type { Memory } from './memory';

/** Stands in for the phone's files: each has its text; folders are beginnings of their addresses. */
export function fileModule(clock: Clock, line: Line, { files }: Memory) {
  class Entry extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
  }

  class FileSystemFile extends Entry {
    get exists() {
      return files.has(this.uri);
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    create() {
      files.set(this.uri, '');
    }
    write(text: string) {
      files.set(this.uri, text);
    }
    delete() {
      files.delete(this.uri);
    }
    async text() {
      return files.get(this.uri);
    }
    async bytes() {
      // Fails for a file that isn't there, while `text` gives undefined.
      return Buffer.from(files.get(this.uri)!);
    }
    async move(target: Entry) {
      files.set(target.uri, files.get(this.uri)!);
      files.delete(this.uri);
      // The object follows its file, so later reads through it find the moved text.
      this.uri = target.uri;
    }
  }

  class FileSystemDirectory extends Entry {
    private inside = () => [...files.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));

    get exists() {
      return this.inside().length > 0;
    }
    /**
     * Nothing to store: a folder exists once a file lies in it.
     */
    create() {}
    delete() {
      for (const uri of this.inside()) files.delete(uri);
    }
    listAsRecords() {
      return this.inside().map((uri) => ({ uri, isDirectory: false }));
    }
  }

  class FileSystemDownloadTask extends SharedObject {
    async start(address: string, file: Entry, { headers }: { headers?: Record<string, string> }) {
      const reply = await line.send(address, { headers });
      // Thrown before anything is written, so a refused download leaves the old file as it was.
      if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
      files.set(file.uri, await clock.waitFor(reply.text()));
      return file.uri;
    }
  }

  return {
    cacheDirectory: 'file:///cache',
    documentDirectory: 'file:///documents',
    FileSystemFile,
    FileSystemDirectory,
    FileSystemDownloadTask,
  };
}
