/**
 * Names are made of texts from the services, such as a pet's name: a "/" in them would be a folder, a dot
 * in front would hide the file or lead out of its folder.
 */
export const toFileName = (name: string) =>
  name.replace(/[/\\:\u0000-\u001f\u007f]/g, '_').replace(/^\.+/, '');
