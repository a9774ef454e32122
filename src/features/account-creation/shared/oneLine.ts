/** Some texts are broken for one width; here they wrap where the page ends. */
export const oneLine = (text: string) => text.replaceAll('\n', ' ');
