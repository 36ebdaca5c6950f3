/* A tap on a demo person fills in the form. */
const form = document.forms[0];
for (const person of document.querySelectorAll('.person'))
  person.onclick = () => {
    form.email.value = person.dataset.email;
    form.password.value = person.dataset.password;
    form.querySelector('button').focus();
  };
