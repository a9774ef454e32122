/*
 * Maps the names of analytics events to the descriptions that explain them, and derives from that
 * table the type of the names the app may send. The table is built once, when the module loads, so
 * the app_open text takes the version imported here at that moment. A description carries its
 * routing in its own text: the rows spell the ending _APPCENTER out by hand, so
 * SECOND_SERVICE_MARKER and these rows must change together. Row order matters too, since some
 * keys differ only in letter case, such as pet_expand_dental and the later Pet_Expand_Dental, and
 * a looser match takes the earlier one.
 */
import { version } from '@/foundation/identity';

/** Ends a description whose event goes to the second analytics service too. */
export const SECOND_SERVICE_MARKER = '_APPCENTER';

/** What each event tells about the user. A tag in another letter case takes the first row that fits. */
export const AnalyticEventTags = {
  app_open: `${version} is opened_APPCENTER`,

  // Account creation
  create_acct_locked: 'account creation is locked',
  create_acct_start: 'Start from Welcome Screen',
  create_acct_step1: 'Have we met?_APPCENTER',
  create_acct_send_id_step2: 'send client ID by email',
  create_acct_with_id_step2: 'with Client ID',
  create_acct_help_step2: "Help with client ID's_APPCENTER",
  create_acct_valdatn_error_step3: 'validation error',
  create_acct_locked_step3: 'locked after too many failed validations',
  create_acct_success_step3: 'successful validation',
  create_acct_setup_step4: 'setup account_APPCENTER',
  create_acct_notifications_step5: 'setup notifications',
  create_acct_location_step6: 'setup geo-location',
  create_acct_complete: 'complete_APPCENTER',

  // Sign-in
  login_start: 'Login start (track opening of login page)_APPCENTER',
  login_failure: 'Login failed',
  login_success: 'Login succeeded',
  login_first_migrated: 'First login of a migrated account',
  login_reset_pw_initiated: 'Reset Password initiated_APPCENTER',
  login_reset_pw_success: 'Reset Password succeeded',
  login_help: 'Need Help_APPCENTER',
  login_biometrics: 'Login with Biometrics_APPCENTER',
  login_locked: 'Login locked',

  // Booking by guests
  guest_appt_start: 'Make Appointment_APPCENTER',
  guest_appt_havewemet_step1: 'Step 1 - Have we met?_APPCENTER',
  guest_appt_contactinfo_step2: 'Step 2 - Enter contact information_APPCENTER',
  guest_appt_petspecies_step3: 'Step 3 - what species is your pet?_APPCENTER',
  guest_appt_aboutpet_step4: 'Step 4 - Tell us about your pet_APPCENTER',
  guest_appt_visitreason_step5: 'Step 5 - reason for visit_APPCENTER',
  guest_appt_reason_step5: 'reason for visit confirmed',
  guest_appt_illness_one_step6: 'Step 6 - Illness (choose one reason)_APPCENTER',
  guest_appt_illness_multi_step6: 'Step 6 - Illness (choose more than one reason)_APPCENTER',
  guest_appt_injury_one_step6: 'Step 6 - Injury (choose one reason)_APPCENTER',
  guest_appt_injury_multi_step6: 'Step 6 - Injury (choose more than one reason)_APPCENTER',
  guest_appt_whenwhere_step7: 'Step 7 - when & Where_APPCENTER',
  guest_appt_viewdates_step8: 'Step 8 - view available dates_APPCENTER',
  guest_appt_viewtimes_step9: 'Step 9 - view available time slots_APPCENTER',
  guest_appt_nextavail: 'Step 8 - select next available',
  guest_appt_notesforvet: 'notes for vet',
  guest_appt_locationsearch: 'location search_APPCENTER',
  guest_appt_timeselected: 'time slot selected',
  guest_appt_bookappt_step10: 'Step 10 - everything look okay/book appointment_APPCENTER',
  guest_appt_seesoon_step11: 'Step 11 - See You Soon_APPCENTER',
  guest_appt_appointmentconfirmed_step12: 'appointment confirmed',
  guest_appt_appointmentfailed: 'appointment failed',
  guest_appt_addcalendar: 'add appointment to calendar',

  // Booking by clients
  client_appt_prevent_vacc_step4: 'Step 5  - Preventive Care (vaccination)_APPCENTER',
  client_appt_prevent_comp_step4: 'Step 5  - Preventive Care (comprehensive exam)_APPCENTER',
  client_appt_viewdates_step7: 'Step 7 - view available dates_APPCENTER',
  client_appt_viewtimes_step8: 'Step 8 - view available time slots_APPCENTER',
  client_appt_bookappt_step9: 'everything look okay/book appointment',
  client_appt_apppointmentconfirmed_step10: 'appointment confirmed',
  client_appt_start: 'start appointment',

  // Adding a pet
  addpet_start: 'start adding a pet',
  addpet_complete: 'pet added',
  addpet_step1: 'Step 1_APPCENTER',
  addpet_step2: 'Step 2_APPCENTER',
  addpet_step3: 'Step 3_APPCENTER',
  addpet_step4: 'Step 4_APPCENTER',
  addpet_step5: 'Step 5_APPCENTER',
  addpet_step6: 'Step 6_APPCENTER',
  addpet_upload_photo: 'upload a photo of the pet',
  addpet_skip_photo: 'skip the photo of the pet',

  // Hospitals and the welcome screen
  view_locations: 'View locations_APPCENTER',
  view_hospital_details: 'View Hospital Details_APPCENTER',
  welcome_nearby_locations: 'Find nearby Location_APPCENTER',
  welcome_build_vwp_package: 'build a wellness plan package from Welcome Screen',

  // Pets, visits and home
  pet_expand_comp_exam: 'Expand Comprehensive Exam',
  pet_build_vwp_package: 'build a wellness plan package',
  pet_expand_dental: 'Expand Dental',
  pet_expand_parasite: 'Expand Parasite Control',
  pet_expand_weight_tracker: 'Expand Weight Tracker',
  pet_manage_vwp: 'manage wellness plan',
  pet_vwp_payment_details: 'view wellness plan payment details',
  pet_caretalk_vwp: 'Care Talk VWP',
  pet_caretalknow: 'CareTalkNow ',
  pet_boardgroom_record: 'view boarder and groomer record',
  pet_order_parasite: 'order parasite control',
  visitsummary_chat_initiate_caretalk: 'start Care Talk from visit summary',
  visitsummary_call_hospital: 'call the hospital from visit summary',
  visitsummary_view_invoice: 'view invoice from visit summary',
  home_view_visitsummary: 'view visit summary from home',
  home_donate_button: 'tap on donate',
  home_shop_promo_redirect: 'open the shop from its promotion',
  pet_timeline_visit_summary: 'view visit summary',

  // Profile
  profile_change_password: 'Change Password screenview_APPCENTER',
  profile_hide_pets: 'hide pets',
  profile_unhide_pets: 'unhide pets',
  profile_push_notifications: 'switch push notifications',
  profile_biometrics: 'switch biometrics',
  profile_updateprofile: 'screenview of update profile_APPCENTER',
  profile_change_password_successful: 'password changed',
  profile_updateprofile_initiated: 'open the online account',
  profile_settings: 'screenview of Settings screen_APPCENTER',
  profile_contact_us_cta: 'tap on Contact us',
  pet_explore_vwp: 'explore wellness plans',
  profile_facebook_cta: 'tap on Facebook',
  profile_instagram_cta: 'tap on Instagram',
  profile_petjournal_cta: 'tap on pet journal',
  profile_legal_stuff_cta: 'tap on Legal stuff',
  profile_twitter_cta: 'tap on Twitter',
  profile_youtube_cta: 'tap on YouTube',
  profile_user_profile_screen: 'screenview of user profile',
  profile_privacy_policy_cta: 'tap on privacy policy',
  welcome_vwp_enroll: 'enroll in a wellness plan from Welcome Screen',
  profile_terms_and_conditions_cta: 'tap on terms and conditions',
  profile_pet_profile_screen: 'Screenview of Pet Profile Screen_APPCENTER',

  // Account deletion
  DeleteAccount_Initiate: 'User asks to delete the account',
  DeleteAccount_YesDelete: 'User confirms the deletion of the account',
  DeleteAccount_Nevermind: 'User keeps the account',
  DeleteAccount_Successful: 'The account is deleted',
  DeleteAccount_Unsuccessful: 'The account could not be deleted',
  DeleteAccount_PrivacyPolicy: 'User opens the privacy policy from the account deletion',

  // Check-in before a visit
  Start_pre_check_start_CTA: 'Start_pre_check_start_CTA',
  pre_check_ATPC_agreed: 'Pre_check_ATPC_agreed',
  Pre_check_ATPC_No_CTA: 'Pre_check_ATPC_No_CTA',
  Pre_check_ATPC_Screen: 'Pre_check_ATPC_Screen',
  Pre_check_Questions_Q1: 'Pre_check_Questions_Q1',
  Pre_check_Questions_Q2: 'Pre_check_Questions_Q2',
  Pre_check_Questions_Q3: 'Pre_check_Questions_Q3',
  Pre_check_Questions_Q4: 'Pre_check_Questions_Q4',
  Pre_check_Questions_Q5: 'Pre_check_Questions_Q5',
  Pre_check_Questions_Q6: 'Pre_check_Questions_Q6',
  Appointment_view_status: 'Appointment_view_status',
  Appointment_reminder: 'Appointment_reminder',
  Pre_check_Questions_Anesthesia_screen: 'Pre_check_Questions_Anesthesia_screen',
  Pre_check_Complete_Screen: 'Pre_check_Complete_Screen',
  Appointment_status_notification: 'Appointment_status_notification',
  Pre_check_in_notification: 'Pre_check_in_notification',
  Pre_check_Complete_callnow_CTA: 'Pre_check_Complete_callnow_CTA',
  Pre_check_Summary_screen: 'Pre_check_Summary_screen',
  Gettingcare_appointment_status_screen: 'Gettingcare_appointment_status_screen',
  Pickup_appointment_status_screen: 'Pickup_appointment_status_screen',
  Pickup_notification: 'Pickup_notification',
  Pre_check_Summary_view_ATPC: 'Pre_check_Summary_view_ATPC',
  Pre_check_Forms_CTA: 'Pre_check_Forms_CTA',
  Notification_prompt_screen: 'Notification_prompt_screen',
  Notification_prompt_settings_CTA: 'Notification_prompt_settings_CTA',
  Notification_prompt_Notnow_CTA: 'Notification_prompt_Notnow_CTA',
  Pickup_Got_it_CTA: 'Pickup_Got_it_CTA',

  // Records
  Pet_RecordCenter: 'User lands on the record center',
  Pet_Record_OTR: 'User taps on Exam and outpatient therapy reports',
  Pet_Record_OTR_Download: 'User downloads an exam and outpatient therapy report',
  Pet_Record_Invoice: 'User taps on Invoices',
  Pet_Record_Invoice_Download: 'User downloads an invoice',
  Pet_Record_Labs: 'User taps on Lab records',
  Pet_Record_Labs_Download: 'User downloads the lab records',
  Pet_Record_Labs_Expandtest: 'User expands a lab test',
  Pet_Record_Medications: 'User taps on Medication history',
  Pet_Record_Medications_Download: 'User downloads the medication history',
  Pet_Record_Vaccines: 'User taps on Vaccine history',
  Pet_Record_Vaccines_Download: 'User downloads the vaccine history',
  Pet_Record_BoarderGroomer: 'User taps on Boarder and groomer health info',
  Pet_Record_BoarderGroomer_Download: 'User downloads the boarder and groomer health info',
  Pet_Record_VisitSummary: 'User taps on Visit summaries',
  Pet_Record_VisitSummary_View: 'User views a visit summary',
  Pet_Record_VisitSummary_Download: 'User downloads a visit summary',
  Pet_Record_MSR: 'User taps on Medical summary reports',
  Pet_Record_MSR_Download: 'User downloads a medical summary report',
  Pet_Record_MSR_Request: 'User taps on Request report for a medical summary report',

  // Video visits
  VirtualVisit_Join: 'VirtualVisit_Join',
  VirtualVisit_ConsentformPage: 'VirtualVisit_ConsentformPage',
  VirtualVisit_LandingPage: 'VirtualVisit_LandingPage',
  VirtualVisit_LandingPage_Settings: 'VirtualVisit_LandingPage_Settings',
  VirtualVisit_VirtualCareRoom: 'VirtualVisit_VirtualCareRoom',
  VirtualVisit_ChatRoom: 'VirtualVisit_ChatRoom',
  VirtualVisit_EndCall: 'VirtualVisit_EndCall',
  VirtualVisit_ContactHospital: 'VirtualVisit_ContactHospital',
  VirtualVisit_Cancel: 'VirtualVisit_Cancel',

  // Tab bar, resources, chat and shop
  guest_appt_hosptoggle_show_all: 'show all hospitals',
  guest_appt_hosptoggle_show_available: 'show hospitals with available time slots',
  Profile_ScreenView: 'User lands on the profile screen',
  Dashboard_Nav_Click: 'Dashboard - Navigation click_APPCENTER',
  Dashboard_Shop_Click: 'Dashboard - Shop click_APPCENTER',
  Dashboard_Appointments_Click: 'Dashboard - Appointments click_APPCENTER',
  Dashboard_Records_Click: 'Dashboard - Records click_APPCENTER',
  Care_History_Records_Screen_View: 'User lands on the records screen',
  Know_Before_You_Go_Click: 'User taps on Know before you go',
  Petcare_Handouts_Click: 'User taps on Petcare handouts',
  Health_Resources_Click: 'User taps on Health resources',
  Blog_Click: 'User taps on Blog',
  Login_Screen_Remember_Me: 'User taps on Remember me',
  Login_Forgot_Password: 'User taps on Forgot password',
  Forgot_Password_Support_Number: 'User taps on the support number of the forgot password sheet',
  Forgot_Password_Submit: 'User submits the forgot password form',
  Forgot_Password_Email_Sent: 'The email to reset the password is sent',
  Guest_Appointment_Location_Search: 'Guest searches for a location',
  Login_Find_Lorvane_Location_Click: 'User taps on Find a Lorvane location on the login screen',
  Chat_Emergency_Help: 'User taps on emergency help on the chat screen',
  Chat_Get_Help: 'User taps on Get help on the chat screen',
  Chat_With_Petcare_Professional: 'User taps on the chat with a petcare professional',
  Chat_Explore_Vantory_Wellness_Plans: 'User explores wellness plans from the chat screen',
  Shop_Screen_View: 'User lands on the shop screen',
  Shop_Now_Click: 'User taps on Shop now',
  View_Cart_Click: 'User taps on View cart',
  Orders_Invoices_Click: 'User taps on Orders and invoices',

  // Dashboard
  Dashboard_Viewed: 'User lands on the dashboard',
  Pet_Profile_Click: 'User taps on a pet',
  Add_Pet_Click: 'User taps on Add a pet',
  Archived_Pet_Click: 'User taps on the archived pets',
  Upcoming_Appt_Card_Viewed: 'User sees an upcoming appointment on the dashboard',
  Appt_Join_Now_Click: 'User taps on Join now on the dashboard',
  Appt_Confirm_Click: 'User taps on Confirm on the dashboard',
  Appt_Schedule_Click: 'User taps on the card to schedule an appointment',
  Action_Item_Card_Viewed: 'User sees an action item on the dashboard',
  Action_Item_Click: 'User taps on an action item',
  Location_Card_Viewed: 'User sees a hospital on the dashboard',
  Make_Appointment_Click: 'User taps on Make an appointment on the hospital card',
  Find_Location_Click: 'User taps on Find another location',

  // Onboarding
  Onboarding_Screen1View: 'Users lands on Onboarding screen 1',
  Onboarding_Screen1Skip: 'User clicks on Skip button on Onboarding screen 1',
  Onboarding_Screen2View: 'Users lands on Onboarding screen 2',
  Onboarding_Screen2Skip: 'User clicks on Skip button on Onboarding screen 2',
  Onboarding_Screen3View: 'Users lands on Onboarding screen 3',
  Onboarding_Screen3Skip: 'User clicks on Skip button on Onboarding screen 3',
  Onboarding_Screen4View: 'Users lands on Onboarding screen 4',
  Onboarding_Screen4Skip: 'User clicks on Skip button on Onboarding screen 4',
  Onboarding_Screen5View: 'Users lands on Onboarding screen 5',
  Onboarding_Screen5_IAgreeClick: 'User clicks on I Agree button on Onboarding screen 5',
  Onboarding_Screen5_ContinueClick: 'User clicks on Continue button on Onboarding screen 5',
  Onboarding_Screen5_PrivacyPolicyClick:
    'User clicks on Privacy Policy link on Onboarding screen 5',
  Onboarding_Screen5_TermsConditionsClick:
    'User clicks on Terms & Conditions link on Onboarding screen 5',

  // Account and settings
  ContactInfo_SetPreferredPhone: 'User chooses a preferred phone',
  ContactInfo_EditClick: 'User edits the contact information',
  ContactInfo_Exit: 'User leaves the contact information',
  BiometricLogin_Toggle: 'User switches biometric login',
  BiometricLogin_EnabledSuccess: 'User closes the message that biometric login is enabled',
  AccountDetails_ScreenView: 'User lands on the account details screen',
  AccountDetails_DeleteClick: 'User taps on the link to delete the account',
  AccountDetails_DeleteModalShown: 'User sees the question whether to delete the account',
  AccountDetails_DeleteConfirm: 'User confirms the deletion of the account',
  AccountDetails_DeleteCancel: 'User closes the question whether to delete the account',
  AccountDetails_DeleteSuccess: 'The account is deleted',
  ShippingAddress_SaveSuccess: 'The shipping address is saved',
  ShippingAddress_SaveFailure: 'The shipping address could not be saved',
  ShippingAddress_Exit: 'User leaves the shipping address',
  PasswordSecurity_ScreenView: 'Change Password screenview_APPCENTER',
  PasswordSecurity_SaveClick: 'User saves a new password',
  PasswordSecurity_SaveSuccess: 'The new password is saved',
  PasswordSecurity_ChangeCancelled: 'User cancels the change of the password',
  DevicePermissions_ScreenView: 'User lands on the device permissions screen',
  DevicePermissions_ChangeIntent: 'User taps on a device permission',
  DevicePermissions_SettingsModalShown: 'User sees the sheet to update device permissions',
  DevicePermissions_UpdateSettingsClick: 'User taps on Update settings',
  DevicePermissions_NoThanksClick: 'User taps on No thanks for a device permission',
  MarketingPreferences_ScreenView: 'Marketing Preferences screenview_APPCENTER',
  MarketingPreferences_EmailToggle: 'Offers by email are switched',
  MarketingPreferences_SMS_Toggle: 'Offers by text message are switched',
  MarketingPreferences_PhoneToggle: 'Offers by phone are switched',
  OffsiteLink_ChatSupportClick: 'User taps on Chat with support',
  OffsiteLink_ContactLorvaneClick: 'User taps on Contact Lorvane',
  OffsiteLink_ManagePaymentsClick: 'User taps on Manage payments',
  OffsiteLink_PrivacyStatementClick: 'User taps on Privacy statement',
  OffsiteLink_LegalTermsClick: 'User taps on Legal terms of use',
  OffsiteLink_PrivacyChoicesClick: 'User taps on Your privacy choices',
  OffsiteLink_TermsConditionsClick: 'User taps on Terms and conditions',
  OffsiteLink_AccessibilityClick: 'User taps on Accessibility',

  // Pet overview and records
  Pet_Overview_View: 'User opens the photo of the pet from its overview',
  Pet_Overview_Schedule_Appt: 'User schedules an appointment from the pet overview',
  Pet_Caretalk_Vwp: 'User taps on Care Talk of a pet',
  Pet_Expand_Comp_Exam: 'User expands the comprehensive exam',
  Pet_Expand_Dental: 'User expands the dental exams',
  Pet_Expand_Parasite: 'User expands the parasite control',
  Pet_Expand_Weight_Tracker: 'User expands the weight tracker',
  Pet_Expand_Vaccine_Tracker: 'User expands the vaccinations',
  Pet_Expand_Vaccine_Detail: 'User opens the history of a vaccine or medication',
  Pet_Overview_Upcoming_Appt: 'User opens the visit history from the pet overview',
  Pet_Overview_Expand_Appt: 'User opens an appointment from the pet overview',
  Pet_Overview_Confirm_Appt: 'User confirms an appointment from the pet overview',
  Pet_Overview_Therapeutic_Card: 'User taps on the therapeutic diet card',
  Pet_Record_Visit_History: 'User taps on Visit history',
  Pet_Timeline_Visit_Summary: 'User opens a visit from the visit history',
  Profile_Pet_Profile_Screen: 'User opens the pet overview',
  Pet_Record_Weight_Make_Appt: 'User makes an appointment from the weight screen',
  Pet_Record_MSR_Submit_Request: 'User submits the request for a medical summary report',
  Pet_Record_Labs_ViewTestHistory: 'User views the history of a lab test',
  Pet_Record_Medications_ViewMedHistory: 'User views the history of a medication',
  Pet_Record_Meds_DownloadDietPass: 'User downloads a DietPass',
  Pet_Record_Vaccines_ViewVacHistory: 'User views the history of a vaccine',
  Pet_Record_Plan_And_Billing: 'User taps on Plan and billing',
  Profile_Manage_Vwp_Cta: 'User taps on Manage plan and payments',
  Pet_Record_Invoice_ViewDetail: 'User views the details of an invoice',

  // Appointment details, plan and billing
  Upcoming_Appointment_Details: 'User lands on the details of an upcoming appointment',
  Upcoming_Appointment_Preferred_Location:
    'User marks the hospital of an upcoming appointment as preferred',
  Upcoming_Apptdetails_Confirm_Clicked: 'User taps on Confirm on the appointment details',
  Upcoming_AppointmentDetails_Join: 'User taps on Join now on the appointment details',
  Past_Appointment_Details: 'User lands on the details of a past appointment',
  Past_Appointment_Preferred_Location: 'User marks the hospital of a past appointment as preferred',
  Past_Appointment_Otr_Download: 'User downloads the therapy report of a past appointment',
  Plan_And_Billing_Screen_View: 'User lands on the plan and billing screen',
  Terms_Conditions_Download_Clicked_En: 'User downloads the plan terms in English',
  Terms_Conditions_Download_Clicked_Es: 'User downloads the plan terms in Spanish',
  Manage_Plan_And_Payments_Clicked:
    'User taps on Manage plan and payments on the plan and billing screen',

  // Adding a pet, in one form
  Create_Your_Pets_Profile: 'User starts to create a pet profile',
  Add_my_Pet: 'The pet is added',
  Add_A_Photo: 'User taps on Add a photo',
  Add_My_Pet_Upload_Photo: 'The photo of the new pet is uploaded',
  Add_My_Pet_Skip_Photo: 'User skips the photo of the new pet',
  Exit_Confirmation_Close_Icon: 'User sees the question whether to leave the add pet form',
  Exit_Confirmation_No_Continue: 'User stays on the add pet form',
  Exit_Confirmation_Yes_Exit: 'User leaves the add pet form',
  Make_An_Appointment_From_Add_A_Pet: 'User makes an appointment for the new pet',
  Add_Another_Pet: 'User adds another pet',
  Finish_Up: 'User finishes adding pets',

  // Account creation, step by step
  Create_Acct_Start: 'User taps on Create account',
  Create_Acct_Step1: 'User is asked whether Lorvane knows the pet',
  Create_Acct_With_Id_Step2: 'User lands on the form for the client ID',
  Create_Acct_Success_Step3: 'The identity of the user is verified',
  Create_Acct_Setup_Step4: 'User lands on the account setup',
  Create_Acct_Notifications_Step5: 'User is asked to allow notifications',
  Create_Acct_Location_Step6: 'User is asked to allow the location',
  Send_Client_ID: 'User asks for the client ID by email',
  Create_Acct_Open_Mail: 'User opens the mail app from account creation',
  Create_Acct_Location_Allow: 'User allows the location in account creation',
  Create_Acct_Location_Nothanks: 'User declines the location in account creation',
  Create_Acct_Notifications_Allow: 'User allows notifications in account creation',
  Create_Acct_Notifications_Nothanks: 'User declines notifications in account creation',

  // Hospital finder
  View_Locations_Select_Preferred:
    'logged in user clicks on heart icon on the location card from the location search screen',
  View_Locations_Noresults: 'The search for locations has no results',
  Location_Details_View: 'User lands on the location details screen',
  Location_Details_Make_Appt_Clicked: 'User taps on Make an appointment on the location details',
  Location_Details_Call: 'User calls the hospital from the location details',
  Location_Details_Get_Directions_Clicked: 'User taps on Get directions on the location details',
  Location_Details_Preferred_Location:
    'User marks the hospital as preferred on the location details',

  // Appointments
  Conflict_Appointment_Bottomsheet: 'User is told that the pet already has an appointment',
  Conflict_Appointment_Reschedule: 'User reschedules the existing appointment',
  Conflict_Appointment_Schedule_New: 'User schedules a new appointment beside the existing one',
  Conflict_Appointment_Dismissed: 'User closes the sheet about the existing appointment',
  Appointments_Tab: 'User lands on the appointments tab',
  Appointments_Coming_Up: 'User lands on the upcoming appointments',
  Appointments_Coming_Up_Schedule_Appt:
    'User schedules an appointment below the upcoming appointments',
  Coming_Up_Appointment_Details: 'User opens an upcoming appointment',
  Appointments_Suggested: 'User lands on the suggested appointments',
  Appointments_History: 'User lands on the past appointments',
  Appointments_Coming_Up_Make_Appt_Cta: 'User makes an appointment as none is coming up',
  Appointments_Suggested_Make_Appt_Cta: 'User makes an appointment as none is suggested',
  Appointments_History_Make_Appt_Cta: 'User makes an appointment as there is no past one',
  Suggested_Appointment_Clicked: 'User taps on a suggested appointment',
  Historical_Appointment_Clicked: 'User taps on a past appointment',
  Appointment_Confirmed: 'When the confirm API returns a success response',
  Appointment_Confirm_Failed: 'When the confirm API returns a failure response',
  Appointmentcard_Join_Now: 'User taps on Join now on an appointment card',
  VirtualVisit_Join_success: 'The link to join the virtual visit is received',
  VirtualVisit_Join_Failed: 'The link to join the virtual visit could not be received',

  // Booking by guests, step by step
  Guest_Appt_Havewemet_Yes: 'Guest is a client already',
  Guest_Appt_Havewemet_No: 'Guest is new',
  Guest_Appt_Cancelsched: 'Guest taps on the close button of the booking',
  Guest_Appt_Cancelsched_No: 'Guest continues the booking',
  Guest_Appt_Cancelsched_Yes: 'Guest leaves the booking',
  Guest_Appt_Whenwhere_Byvet:
    'Track when the guest user views a veterinarian for the appointment by clicking the caret icon.',
  Guest_Appt_Whenwhere_Viewdt: 'User opens the calendar of the time slots',
  Guest_Appt_Whenwhere_Changedt: 'User changes the date of the time slots',
  Guest_Appt_Whenwhere_Hospdetail: 'User views the hospital details from the time slots',
  Guest_Appt_Enablelocationservice: 'User taps on Enable location services',
  Guest_Appt_Everythingok_Edit1: 'Guest edits the pet before booking',
  Guest_Appt_Everythingok_Edit2: 'Guest edits the appointment type before booking',
  Guest_Appt_Everythingok_Edit3: 'Guest edits the appointment details before booking',
  Guest_Appt_Everythingok_Agree: 'Guest agrees to the terms of the booking',
  Guest_Appt_Everythingok_Cancel: 'Guest cancels before booking',
  Guest_Appt_Everythingok_Justcall: 'Guest calls the hospital before booking',
  Guest_Appt_Close: 'Guest closes the booked appointment',
  Guest_Appt_Cancel: 'Guest cancels the booked appointment',
  Guest_Appt_Verify_User: 'Guest verifies the contact information',

  // Booking by clients, step by step
  client_appt_start_step1: 'Step 1 - start appointment_APPCENTER',
  client_appt_selectpet_step2: 'Step 2 - select pet_APPCENTER',
  client_appt_visitreason_step3: 'Step 3 - reason for visit_APPCENTER',
  client_appt_illness_multi_step4:
    'Step 4 - Visit Type - Illness (choose more than one reason)_APPCENTER',
  client_appt_illness_one_step4: 'Step 4 - Visit Type - Illness (choose one reason)_APPCENTER',
  client_appt_injury_one_step4: 'Step 5 - Injury (choose one reason)_APPCENTER',
  client_appt_injury_multi_step4: 'Step 5 - Injury (choose more than one reason)_APPCENTER',
  client_appt_notesforvet_step5: 'Step 5 - notes for vet',
  client_appt_whenwere_step6: 'Step 6 - when & Where_APPCENTER',
  client_appt_pref_hospital: 'Choose Preferred Hospital_APPCENTER',
  client_appt_locationsearch: 'location search_APPCENTER',
  client_appt_alt_hospital: 'Choose other hospital not in favorites_APPCENTER',
  client_appt_timeselected: 'time slot selected',
  client_appt_nextavail: 'select next available',
  client_appt_toggletype_dropoff: 'show drop-off appointments',
  client_appt_toggletype_inroom: 'show in-room appointments',
  client_appt_toggletype_show_all: 'show all types of appointments',
  client_appt_hosptoggle_show_all: 'show all hospitals',
  client_appt_hosptoggle_show_available: 'show hospitals with available time slots',
  client_appt_appointmentfailed: 'appointment failed',
  client_appt_prevent_Routinevisit_step3: 'Step 3 - Preventive Care (routine visit)',
  client_appt_prevent_comp_step3: 'Step 3 - Preventive Care (comprehensive exam)',
  client_appt_prevent_vacc_step3: 'Step 3 - Preventive Care (vaccination)',
  client_appt_newpet_step3: 'Step 3 - new pet',
  client_appt_changemyvet_step3: 'Step 3 - changing vet',
  client_appt_newpet_healthcert_step3: 'Step 3 - travel health certificate',
  client_appt_healthcheckup: 'general health check',
  client_appt_lastvisited_hospital: 'Choose last visited hospital',
  client_appt_step6_enable_loc_allow_once: 'allow the location once',
  client_appt_step6_enable_loc_allow: 'allow the location',
  client_appt_step6_enable_loc_no_allow: 'do not allow the location',
  client_appt_step6_enable_loc_services: 'enable location services',
  client_appt_step7: 'Step 7 - everything look okay',
  client_appt_step7_pet_edit: 'Step 7 - edit the pet',
  client_appt_step7_appttype_edit: 'Step 7 - edit the appointment type',
  client_appt_step7_appt_details: 'Step 7 - edit the appointment details',
  client_appt_step7_call: 'Step 7 - call the hospital',
  client_appt_step7_cancel: 'Step 7 - cancel',
  client_appt_step8_appt_scheduled: 'Step 8 - appointment scheduled',
  client_appt_step8_appt_reschedule: 'Step 8 - reschedule the appointment',
  client_appt_step8_appt_resched_succes: 'Step 8 - appointment rescheduled',
  client_appt_step8_appt_resched_failed: 'Step 8 - reschedule failed',
  client_appt_step8_appt_cancel: 'Step 8 - cancel the appointment',
  client_appt_step8_appt_cancelled: 'Step 8 - appointment cancelled',
  client_appt_step8_appt_cancel_failure: 'Step 8 - cancellation failed',
  client_appt_step8_close: 'Step 8 - close',
};

/** Rows above as some screens spell them; the events keep that spelling. */
type RespelledTag =
  | 'AddPet_Step3'
  | 'AddPet_Step4'
  | 'appointments_tab'
  | 'Guest_Appt_Aboutpet_Step4'
  | 'Guest_Appt_Addcalendar'
  | 'Guest_Appt_Contactinfo_Step2'
  | 'Guest_Appt_Hosptoggle_Show_All'
  | 'Guest_Appt_Hosptoggle_Show_Available'
  | 'Guest_Appt_Illness_Multi_Step6'
  | 'Guest_Appt_Illness_One_Step6'
  | 'Guest_Appt_Injury_Multi_Step6'
  | 'Guest_Appt_Injury_One_Step6'
  | 'Guest_Appt_Locationsearch'
  | 'Guest_Appt_Notesforvet'
  | 'Guest_Appt_Petspecies_Step3'
  | 'Guest_Appt_Start'
  | 'Guest_Appt_Visitreason_Step5'
  | 'Guest_Appt_Whenwhere_Step7'
  | 'Login_Biometrics'
  | 'Login_Failure'
  | 'Login_Help'
  | 'Login_Locked'
  | 'Login_Reset_PW_Initiated'
  | 'Login_Reset_PW_Success'
  | 'Login_Start'
  | 'Login_Success'
  | 'Pet_Vwp_Payment_Details'
  | 'Profile_Hide_Pets'
  | 'profile_manage_vwp_cta'
  | 'Profile_Unhide_Pets'
  | 'View_Locations'
  | 'VirtualVisit_Join_Success';

/** Events without a description. */
type PlainTag =
  | '_Exit'
  | 'Appointmentcard_Confirm'
  | 'Chat_Caretalknow_Initiated'
  | 'Chat_Select_Pet'
  | 'chat_start'
  | 'Chat_Vwp_Caretalk_Initiated'
  | 'Client_Appt_AddCalendar'
  | 'client_appt_addcalendar'
  | 'Client_Appt_Cancel_Complete'
  | 'Client_Appt_Reschedule_Initiated'
  | 'ContactInfo_SaveChangesClick'
  | 'ContactInfo_SaveChangesFailure'
  | 'ContactInfo_SaveChangesSuccess'
  | 'ContactInfo_ScreenView'
  | 'guest_appt_aboutpet_step2'
  | 'guest_appt_appointmentconfirmed'
  | 'home_view_appointmentdetails'
  | 'ManagePayments_Screen'
  | 'pet_expand_vaccinations'
  | 'Pet_Record_Boarder_Groomer'
  | 'Pet_Record_Boarder_Groomer_Download'
  | 'Pet_Record_VisitHistory'
  | 'Pet_Record_VisitHistory_Download'
  | 'Pet_Record_VisitHistory_View'
  | 'Pre_check_Questions_Close _ContinueCTA'
  | 'Pre_check_Questions_Close_StopCTA'
  | 'profile_explore_vwp_cta'
  | 'ShippingAddress_SaveClick'
  | 'ShippingAddress_ScreenView';

/**
 * Joins three sources, so a new row in the table is accepted at once, while a respelled or
 * undescribed name must be added to its union by hand. Being a valid tag doesn't mean having a row
 * under that exact key: Login_Start finds nothing when used directly as a key, and only a match
 * that ignores case reaches login_start, whose text ends with the marker. Chat_Select_Pet has no
 * row in either case, so code that reads descriptions must cope with undefined. The strings are
 * exact, including the space inside 'Pre_check_Questions_Close _ContinueCTA'; changing one changes
 * the accepted event name.
 */
export type AnalyticsTag = keyof typeof AnalyticEventTags | RespelledTag | PlainTag;
