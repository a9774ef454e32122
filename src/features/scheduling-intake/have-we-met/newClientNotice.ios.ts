export const newClientNotice = {
  message:
    'Come in for an appointment at your nearest Lorvane, and you’ll receive a ClientID upon checkout. ',
  findHospital: 'Nearest Lorvane',
};
