interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface Question {
  title: string;
  message?: string;
  /** One to three; without any there is an "OK". */
  buttons?: AlertButton[];
  /** False for a question that has to be answered: no key closes it. */
  cancelable?: boolean;
}

type Listener = (question: Question) => void;

let listener: Listener | undefined;
const waiting: Question[] = [];

/** Asks the user something above all screens. */
export function ask(question: Question): void {
  if (listener) listener(question);
  else waiting.push(question);
}

/** The app's own panel shows the questions: its host listens here, and also gets those asked before. */
export function onAsk(host: Listener): () => void {
  listener = host;
  waiting.splice(0).forEach(host);
  return () => {
    if (listener === host) listener = undefined;
  };
}
