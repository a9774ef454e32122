/** The address that shows a hospital's place in the phone's maps, from its link on the web. */
export const mapLink = (webLink: string) => webLink;
