/*
 * Follows the language from the start of the game to a change by the player. The device language
 * and the saved choice are set before the scene opens, because the manager settles on a language
 * while opening. Later changes come from Speak or from the dropdown, and the tests then compare
 * the saved key and the texts on display. Signboard, at the end, stands in the scenes as a
 * component that stores its text and renews it only when told that the dictionary changed.
 */
using Localization;
using Tools;

namespace Tests.LocalizationTests;

/// <summary>The game starts in the device's language, then uses the one that the player chooses.</summary>
public sealed class SpeakingLanguages : LocalizedContentTest
{
    /// <summary>
    /// This is the inside of an object without its braces; the callers wrap it, so they can place
    /// it in different scenes.
    /// </summary>
    private const string Menu = """
        "name": "Menu", "Dropdown": { "caption": "#Caption" }, "GameLanguageOptionDropdown": { "languages": "Languages/All" },
        "children": [{ "name": "Caption", "Label": {} }]
        """;

    /// <summary>
    /// A saved key counts if it names an enabled language, beta or not. Otherwise the first
    /// enabled, finished language that lists the device's language is taken, and English if there
    /// is none. With "br" only Breton matches, and as a beta it is passed over, so "en" results.
    /// </summary>
    [Theory]
    [InlineData("fr", null, "fr")] // Breton stands before French, but isn't finished.
    [InlineData("en", null, "ca")] // The first in the menu counts.
    [InlineData("br", null, "en")]
    [InlineData("la", null, "en")]
    [InlineData("fr", "en", "en")]
    [InlineData("en", "br", "br")]
    [InlineData("fr", "la", "fr")] // Latin was switched off since.
    [InlineData("fr", "EN", "fr")]
    public void Begin_with_the_player_s_choice_or_that_of_the_device(string device, string? chosen, string spoken)
    {
        Culture.SystemLanguage = device;
        if (chosen != null)
            Settings.Set("GameLanguagePref", chosen);

        OpenSpeakingScene();

        // The language in use is also written back, so an unusable choice doesn't survive: "EN"
        // differs from "en" in case, isn't found, and is replaced by "fr".
        Assert.Equal((spoken, spoken), (LocalizationManager.Instance.CurrentLanguage.Key, Settings.GetString("GameLanguagePref")));
    }

    [Fact]
    public void Change_every_visible_text_at_once()
    {
        Culture.SystemLanguage = "en";
        Settings.Set("GameLanguagePref", "en");
        var scene = OpenSpeakingScene("""
            , { "Signboard": { "text": "Hello" } },
            { "Signboard": { "text": { "key": "Bye", "dictionary": "Text/Interface", "parameters": [{ "key": "#NAME", "replacementKey": "Name", "dictionary": "Text/Interface" }] } } },
            { "Signboard": { "text": { "key": "Hello" } } },
            { "Signboard": { "text": "Bell" } }
            """);
        // Reads the strings that the signs stored, not the dictionary, so a sign that missed the
        // change would still show its old text.
        string[] Shown() => [.. scene.Roots.Select(root => root.Get<Signboard>()).OfType<Signboard>().Select(sign => sign.Shown)];
        Frames();
        Assert.Equal(["Hello", "See you, Aki", "Hello", "Ding"], Shown());

        Speak("fr");
        // The third sign has a key but no dictionary, so its key is shown as it stands. The last
        // has an empty French cell and keeps the English "Ding".
        Assert.Equal(["Bonjour", "À plus, Aki", "Hello", "Ding"], Shown());
        Assert.Equal("À plus, Ren", new LocalizedString("Bye").Replace("#NAME", "Ren"));
        // French groups digits with a no-break space, narrow or normal depending on the culture
        // data, so both are turned into plain spaces before comparing.
        Assert.Equal("1 240,5", 1240.5.ToString("N1", Culture.Game).Replace('\u202F', ' ').Replace('\u00A0', ' '));

        Speak("en");
        Assert.Equal(["Hello", "See you, Aki", "Hello", "Ding"], Shown());
    }

    [Fact]
    public void Menu_lists_what_is_enabled()
    {
        var languages = Assets.Load<LanguageList>("Languages/All");

        // Latin is disabled and drops out, a beta language gets a suffix, and the rest keep the
        // order of the file.
        Assert.Equal(["Breton (Beta)", "French", "Canadian", "English"], languages.Languages.Select(language => language.DisplayName));
        Assert.Null(languages.GetLanguage("la", getDefaultIfNotFound: false));
        Assert.Equal("en", languages.GetLanguage("la", getDefaultIfNotFound: true)!.Key);
    }

    [Fact]
    public void Keys_stand_for_texts_that_are_not_there()
    {
        // No scene is open yet, so there is no manager to ask, and the key itself comes back.
        Assert.Equal("Hello", new LocalizedString("Hello"));

        OpenSpeakingScene();
        Speak("fr");

        Assert.Equal("Bonjour", new LocalizedString("Hello"));
        Assert.Equal("Good night", new LocalizedString("Good night"));
        Assert.Equal("", new LocalizedString(""));
        Assert.False(new LocalizedString("Hello").HasAudio());
    }

    [Fact]
    public void Are_chosen_in_a_menu_which_translates_everything_around_it()
    {
        var scene = OpenSpeakingScene($$"""
            , { "name": "Screen", "Canvas": {}, "rect": {}, "children": [
                { {{Menu}} },
                { "name": "Choices", "Dropdown": { "caption": "#Caption", "options": ["Hello", "Bell"], "value": 1 }, "DropdownLocalizer": {}, "children": [{ "name": "Caption", "Label": {} }] },
                { "Label": {}, "TextLocalizer": { "key": "Hello", "formatter": "Loud" } },
                { "Label": {}, "TextLocalizer": {} }
            ] }
            """);
        var menu = scene.Roots.Last().GetBelow<GameLanguageOptionDropdown>()!.Get<Dropdown>()!;
        var choices = scene.Roots.Last().GetBelow<DropdownLocalizer>()!.Get<Dropdown>()!;
        // Gives the two localized labels first, then the first option of the other dropdown and
        // its selected one, "Bell".
        string[] Shown() => [.. scene.Roots.Last().GetAllBelow<TextLocalizer>().Select(text => text.Get<Label>()!.Text), choices.Options[0], choices.Options[choices.Value]];
        Frames();

        // The choices are positions among the enabled languages: 0 Breton, 1 French, 2 Canadian, 3
        // English. The localizer without a key stays empty in each round.
        foreach (var (choice, key, texts) in new (int, string, string[])[]
        {
            (3, "en", ["HELLO", "", "Hello", "Ding"]),
            (1, "fr", ["BONJOUR", "", "Bonjour", "Ding"]),
            (3, "en", ["HELLO", "", "Hello", "Ding"]),
        })
        {
            menu.Value = choice;
            Assert.Equal(key, Settings.GetString("GameLanguagePref"));
            Assert.Equal(texts, Shown());
        }

        // The language changes here without the menu, whose selection has to follow.
        Speak("fr");
        Assert.Equal("French", menu.Options[menu.Value]);
    }

    [Fact]
    public void Stay_as_they_are_when_the_menu_opens()
    {
        // Latin is disabled, so the menu has no entry for it. Merely opening must not save the
        // entry that it shows instead.
        Settings.Set("GameLanguagePref", "la");

        OpenScene($$"""{ "rect": {}, "Canvas": {}, "children": [{ {{Menu}} }] }""");
        Frames();

        Assert.Equal("la", Settings.GetString("GameLanguagePref"));
    }
}

/// <summary>Shows a text as every view of the game does.</summary>
public sealed class Signboard : Component
{
    [Authored] private GameText _text = new();

    public string Shown { get; private set; } = "";

    protected override void OnEnabled()
    {
        Shown = _text;
        // Only a change to dirty reads the text again; the return to clean is filtered out.
        _text.IsDictionaryDirty.Where(isDirty => isDirty).Subscribe(_ => Shown = _text).AddToEnabled(this);
    }
}
