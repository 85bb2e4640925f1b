/** The form under which field errors of the sign-in form are kept. */
export const LOGIN_FORM = 'login_form';
/** The form that holds what the server says about a sign-in, in its field "loginError". */
export const SERVER_LOGIN = 'server_login';
