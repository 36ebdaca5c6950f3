/* Each form pulls the lever that it is named after. Empty fields are left out, numbers and flags are sent as such. */
const typed = (text) => (/^(true|false|\d+)$/.test(text) ? JSON.parse(text) : text);

for (const form of document.forms)
  form.onsubmit = async (event) => {
    event.preventDefault();
    const given = [...new FormData(form, event.submitter)].filter(([, value]) => value !== '');
    const values = Object.fromEntries(given.map(([name, value]) => [name, typed(value)]));
    await fetch(`/sandbox/${form.name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(values),
    });
    location.reload();
  };
