/*
 * Sets up each widget on a small screen or picture, drives it by clicks, calls or passing time,
 * and reads the result from the widget or from a helper component. Frames and Seconds let the
 * engine run between steps, so their place in a test decides what has already taken effect.
 * Counter and Form supply the other side of the widgets' interfaces: one counts triggers, the
 * other holds an email and records what was sent.
 */
using Tests.EngineTests;
using Tools;
using UITools;

namespace Tests.UIToolsTests;

/// <summary>Buttons, toggles and pictures that a screen takes as they are.</summary>
public sealed class ReadyButtons : InterfaceTest
{
    /// <summary>
    /// A JSON property without outer braces, pasted between two other properties of an object, so
    /// it must not end with a comma of its own.
    /// </summary>
    private const string Place = "\"rect\": { \"anchor\": \"bottomLeft\", \"size\": [100, 100] }";

    [Fact]
    public void Of_radio_buttons_one_is_selected_or_none()
    {
        var screen = OpenScreen("""
            { "name": "Off", "active": false, "rect": {}, "RadioButtonsContainer": {}, "children": [
              { "name": "A", "rect": {}, "Button": {}, "ReactiveSelectableButton": {} },
              { "name": "B", "rect": {}, "Button": {}, "ReactiveSelectableButton": {} },
              { "name": "C", "active": false, "rect": {}, "Button": {}, "ReactiveSelectableButton": {} } ] }
            """);
        var buttons = screen.GetAllBelow<ReactiveSelectableButton>(includeInactive: true);
        buttons[0].Select(true, forceNotify: false);
        buttons[1].Select(true, forceNotify: false);
        // A and B were both selected while their container was inactive; waking it must settle the
        // conflict, and the first in order, A, stays.
        screen.Child("Off")!.SetActive(true);
        Frames();
        Assert.Equal([true, false, false], buttons.Select(button => button.IsSelected.Value));

        buttons[2].Select(true, forceNotify: false);
        Assert.Equal([false, false, true], buttons.Select(button => button.IsSelected.Value));
        // Pressing a button is not the same as selecting it: two presses of B must leave it off
        // again, and C, selected before, off as well.
        buttons[1].TriggerAction();
        buttons[1].TriggerAction();
        Assert.DoesNotContain(true, buttons.Select(button => button.IsSelected.Value));
    }

    [Fact]
    public void A_double_click_counts_only_when_it_is_quick()
    {
        var door = Picture("Door", 0, 0, 100, 100);
        var counter = door.AddComponent<Counter>();
        door.AddComponent<TriggerOnDoubleClick>();

        Seconds(2);
        Click(50, 50);
        Assert.Equal(0, counter.Fired);
        Seconds(0.2);
        Click(50, 50);
        Assert.Equal(1, counter.Fired);
        // This third click is only 0.2 seconds after the second, yet the count stays at 1, so a
        // click that completed a pair cannot begin another. The fourth comes 0.7 seconds after the
        // third, which is too late.
        Seconds(0.2);
        Click(50, 50);
        Seconds(0.7);
        Click(50, 50);
        Assert.Equal(1, counter.Fired);
    }

    [Fact]
    public void A_button_that_just_appeared_waits_before_it_answers()
    {
        var screen = OpenScreen("""{ "name": "Next", "rect": {}, "Button": {}, "ButtonActivatorDelayer": {} }""");
        var button = screen.Child("Next")!.Get<Button>()!;
        Seconds(0.8);
        // Restarts the wait: 1.6 seconds pass in all, but only the 0.8 since the reappearance
        // count. At 1.1 seconds the button answers.
        screen.Child("Next")!.SetActive(false);
        screen.Child("Next")!.SetActive(true);
        Seconds(0.8);
        Assert.False(button.Interactable);
        Seconds(0.3);
        Assert.True(button.Interactable);
    }

    /// <summary>
    /// In the second case the toggle shows the opposite: data that is true gives off, and switching
    /// the toggle on makes the data false.
    /// </summary>
    [Theory]
    [InlineData("true", true)]
    [InlineData("false", false)]
    public void A_toggle_shows_a_shared_bool_or_its_opposite(string isOnEqualTrue, bool expected)
    {
        var screen = OpenScreen($$"""
            { "name": "Data", "rect": {}, "ReactiveBoolDataContainer": { "startValue": true }, "children": [
              { "name": "Toggle", {{Place}}, "Image": {}, "Toggle": {}, "ToggleRelatedToBoolReactiveData": { "isOnEqualTrue": {{isOnEqualTrue}} } },
              { "name": "No", "rect": {}, "Button": {}, "BoolDataSetterButton": {} } ] }
            """);
        var (data, toggle) = (screen.Child("Data")!.Get<ReactiveBoolDataContainer>()!, screen.Child("Data/Toggle")!.Get<Toggle>()!);
        Assert.Equal(expected, toggle.IsOn);

        toggle.IsOn = !expected;
        Assert.False(data.Value);
        data.SetValue(true);
        Assert.Equal(expected, toggle.IsOn);
        screen.Child("Data/No")!.Get<BoolDataSetterButton>()!.TriggerAction();
        Assert.Equal(!expected, toggle.IsOn);
    }

    [Fact]
    public void A_process_starts_only_when_it_can_and_its_input_is_judged()
    {
        var screen = OpenScreen("""
            { "name": "Account", "rect": {}, "children": [
              { "name": "Send", "rect": {}, "Button": {} },
              { "name": "Sign", "rect": {}, "Image": {} } ] }
            """);
        var account = screen.Child("Account")!;
        var form = new Form();
        account.AddComponent(form);
        var send = account.Child("Send")!.AddComponent<ProcessButton>();
        var sign = account.Child("Sign")!;
        sign.AddComponent<EmailIntegrityImageView>();
        Frames();
        // An empty email already has an error, as it lacks an @, but the image must stay hidden
        // until something is typed.
        Assert.Equal((true, false), (send.IsDisabled, sign.Get<Image>()!.Enabled));

        form.SetEmail("yuko");
        Frames();
        Assert.True(sign.Get<Image>()!.Enabled);
        form.SetEmail("yuko@mail.jp");
        Assert.False(send.IsDisabled);
        send.TriggerAction();
        Assert.Equal("yuko@mail.jp", form.Sent);
    }

    private sealed class Counter : Component, ITriggerable
    {
        public int Fired { get; private set; }

        public void Trigger(SceneObject? source = null) => Fired++;
    }

    private sealed class Form : Component, IProcessor, IEmailInputHandler
    {
        private readonly ReactiveValue<string> _email = new("");

        public string Sent { get; private set; } = "";

        public string Email => _email.Value;

        public ReadOnlyReactiveValue<string> EmailProperty => _email;

        public ReadOnlyReactiveValue<string> EmailError => _email.Derive(static email => email.Contains('@') ? "" : "no address");

        public ReadOnlyReactiveValue<bool> IsProcessAvailable => _email.Derive(static email => email.Contains('@'));

        /// <summary>
        /// Completes without a value, so no success is reported to a subscriber.
        /// </summary>
        public Observable<Unit> SuccessEvent => Observable.Empty<Unit>();

        public void SetEmail(string email) => _email.Value = email;

        public void Process() => Sent = Email;
    }
}
