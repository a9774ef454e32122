/** The system's maps understand the query of the web link. */
export const mapLink = (webLink: string) => webLink.replace(/^https:\/\/[^/]+\/maps\?/, 'maps:');
