/*
 * Checks how an address field and a password field exchange values with the component that holds
 * them. The constructor opens a form whose Account component sits on the root, above both fields,
 * and each test drives the fields through text, clicks and activation. Values typed into a field
 * reach Account through SetEmail and SetPassword, and its reactive values are read back from there
 * or seen in the fault label. Account starts with values of its own, so the tests can tell which
 * of them a field takes over.
 */
using Tests.EngineTests;
using Tools;

namespace Tests.TextToolsTests;

/// <summary>A player types an address and a password.</summary>
public sealed class AccountFields : InterfaceTest
{
    private readonly SceneObject _form;
    private readonly Account _account;

    public AccountFields()
    {
        _form = OpenScreen("""
            {
                "name": "Form", "rect": "stretch", "Account": {},
                "children": [
                    { "name": "Email", "rect": {}, "TextField": { "display": "#Text" }, "EmailInputField": {}, "children": [{ "name": "Text", "rect": {}, "Label": {} }] },
                    { "name": "Password", "rect": {}, "TextField": { "display": "#Text" }, "PasswordInputField": {}, "children": [{ "name": "Text", "rect": {}, "Label": {} }] },
                    { "name": "Fault", "rect": {}, "Label": {}, "EmailErrorText": {} },
                    {
                        "name": "Reveal", "rect": { "anchor": "bottomLeft", "size": [40, 40] }, "Image": {}, "Toggle": { "face": "#Box" },
                        "PasswordInputRevealerToggle": { "inputField": "#Password", "revealImage": "faces/on", "hideImage": "faces/off" },
                        "children": [{ "name": "Box", "rect": {}, "Image": {} }]
                    },
                    { "name": "Clear", "rect": {}, "Button": {}, "InputFieldResetContentButton": { "inputField": "#Email" } }
                ]
            }
            """).Child("Form")!;
        // Account is on the form itself, not on the fields, so the same instance answers for both
        // inputs in a test.
        _account = _form.Get<Account>()!;
    }

    [Fact]
    public void Blanks_around_an_address_do_not_count()
    {
        var field = _form.Child("Email")!.Get<TextField>()!;
        Assert.Equal("yuki@mail.jp", field.Text);

        // Account must receive the address without its outer blanks, and a filled address leaves
        // the fault label empty.
        field.Text = " ren@mail.jp ";
        Assert.Equal(("ren@mail.jp", ""), (_account.Email, _form.Child("Fault")!.Get<Label>()!.Text));

        // Starts as a word that no edit here produces, so the empty string further down proves
        // that Edited was raised by the clear button.
        var ended = "nothing";
        field.Edited.Subscribe(text => ended = text);
        _form.Child("Clear")!.Get<Button>()!.Click();
        Assert.Equal(("", "", "Who are you?"), (_account.Email, ended, _form.Child("Fault")!.Get<Label>()!.Text));
    }

    [Fact]
    public void A_password_is_typed_anew_each_time_and_shown_only_on_request()
    {
        var field = _form.Child("Password")!.Get<TextField>()!;
        // Account begins with "old", so an empty password here means that opening the form has
        // already overwritten it.
        Assert.Equal("", _account.Password);
        field.Text = "tea";
        Assert.Equal(("tea", "●●●"), (_account.Password, field.Display.Text));

        // The toggle is 40 by 40 in the bottom left corner, which makes (20, 20) its centre.
        Click(20, 20);
        Assert.Equal(("tea", "on"), (field.Display.Text, Face(_form.Child("Reveal")!)));

        // Closing and opening the form must undo the whole state: the typed text, the stored
        // password, the unmasked display and the face of the toggle.
        _form.SetActive(false);
        _form.SetActive(true);
        Assert.Equal(("", "", true, "off"), (field.Text, _account.Password, field.IsMasked, Face(_form.Child("Reveal")!)));
    }
}

public sealed class Account : Component, IEmailInputHandler, IPasswordInputHandler
{
    /// <summary>
    /// The fault is one value that EmailError and PasswordError both expose, so a fault set for the
    /// address is also published as the password's.
    /// </summary>
    private readonly ReactiveValue<string> _email = new("yuki@mail.jp"), _password = new("old"), _fault = new("");

    public string Email => _email.Value;

    public ReadOnlyReactiveValue<string> EmailProperty => _email;

    public ReadOnlyReactiveValue<string> EmailError => _fault;

    public string Password => _password.Value;

    public ReadOnlyReactiveValue<string> PasswordProperty => _password;

    public ReadOnlyReactiveValue<string> PasswordError => _fault;

    /// <summary>
    /// Sets the address before the fault, and derives the fault from the length alone: "" gives the
    /// question, while one character is enough to clear it.
    /// </summary>
    public void SetEmail(string email)
    {
        _email.Value = email;
        _fault.Value = email.Length == 0 ? "Who are you?" : "";
    }

    public void SetPassword(string password) => _password.Value = password;
}
