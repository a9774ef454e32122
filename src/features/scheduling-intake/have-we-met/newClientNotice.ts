/** What a visitor without an account reads who never was a client. */
export const newClientNotice = {
  message:
    'Come in for an appointment at your nearest Lorvane, and you’ll receive a ClientID upon checkout.',
  findHospital: 'NearestLorvane',
};
