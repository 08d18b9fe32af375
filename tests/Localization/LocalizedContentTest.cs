/*
 * Writes the files of a small game in the constructor, so that each derived test starts with the
 * same languages, table and dictionary on disk. The files refer to each other by path: the
 * localization manager names the dictionary, the language list and the current language, and the
 * dictionary leads through its source to the table. Derived tests open a scene around that manager
 * and then switch languages through Speak. Their expected values depend on the exact rows, list
 * order and flags here.
 */
using Tests.EngineTests.Content;
using Tools;

namespace Tests.LocalizationTests;

/// <summary>A game with a few texts and a few languages, each in a different state.</summary>
public abstract class LocalizedContentTest : ContentTest
{
    protected LocalizedContentTest()
    {
        WriteLanguage("English", "en", "en-US", "\"en\"");
        WriteLanguage("French", "fr", "fr-FR", "\"fr\"");
        // Breton claims "fr" as well as "br", so only its beta flag keeps it from winning on a
        // French device.
        WriteLanguage("Breton", "br", "br-FR", "\"fr\", \"br\"", "\"isBeta\": true, ");
        WriteLanguage("Canadian", "ca", "fr-CA", "\"fr\", \"en\"");
        WriteLanguage("Latin", "la", "la", "\"la\"", "\"isEnabled\": false, ");
        // The order decides between languages that claim the same device language: Canadian stands
        // before English, and both claim "en".
        Write("Languages/All.json", """
            {
              "type": "LanguageList", "defaultLanguage": "Languages/English",
              "languages": ["Languages/Latin", "Languages/Breton", "Languages/French", "Languages/Canadian", "Languages/English"]
            }
            """);
        Write("Languages/Current.json", """{ "type": "LanguageVariable" }""");
        // Bell has an empty French cell, to show the fallback to English, and Name is "Aki" in
        // both columns. Bye holds a mark that a parameter replaces.
        Write("Tables/interface.tsv", "Key\tEnglish\tFrench\nHello\tHello\tBonjour\nBye\tSee you, #NAME\tÀ plus, #NAME\nBell\tDing\t\nName\tAki\tAki");
        Write("Text/Interface.json", """{ "type": "GameTextDictionaryVariable", "source": "Text/InterfaceTable" }""");
        Write("Text/InterfaceTable.json", """
            {
              "type": "LocalizationData", "table": "Tables/interface", "languages": "Languages/All",
              "localizedHeaders": [{ "key": "Translation", "values": [
                { "language": "Languages/English", "value": "English" }, { "language": "Languages/French", "value": "French" }
              ] }]
            }
            """);
        Write("Loud.json", """{ "type": "UpperCaseTextFormatter" }""");
        Write("Managers/Localization.json", """
            { "LocalizationManager": { "persistant": true, "dictionary": "Text/Interface", "languages": "Languages/All", "currentLanguage": "Languages/Current" } }
            """);
    }

    /// <summary>Opens a scene with the localization manager and these objects.</summary>
    protected Scene OpenSpeakingScene(string objects = "") => OpenScene("""{ "use": "Managers/Localization" }""" + objects);

    protected static void Speak(string language) => LanguageOptions.Instance.Language.SetValue(language);

    /// <summary>
    /// The state lands in front of "key", so it must end with a comma, as in "isBeta": true, with a
    /// space after it.
    /// </summary>
    private void WriteLanguage(string name, string key, string culture, string devices, string state = "") =>
        Write($"Languages/{name}.json", $$"""
            { "type": "Language", {{state}}"key": "{{key}}", "displayName": "{{name}}", "cultureName": "{{culture}}", "relatedSystemLanguages": [{{devices}}] }
            """);
}
