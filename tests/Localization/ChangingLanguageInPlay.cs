/*
 * Reads every text of a dictionary in the first language, switches to French and counts the texts
 * that stayed the same, so an answer kept from the earlier reading shows up.
 */
using Localization;
using Tests.GameFlowTests;
using Tools;

namespace Tests.LocalizationTests;

public sealed class ChangingLanguageInPlay : TitleTest
{
    [Theory]
    [InlineData("Text/Story")]
    [InlineData("Text/Interface")]
    [InlineData("Text/LessonExplanations")]
    public void Dictionaries_that_were_read_before_speak_the_new_language(string path)
    {
        StartGame();
        var texts = Assets.Load<GameTextDictionaryVariable>(path);
        var english = texts.Keys.ToDictionary(key => key, key => texts.GetText(key)!.GetText());

        LocalizationManager.Instance.SetLanguage("fr");

        // The quarter leaves room for texts that are equal in both languages; of 100 keys, 25
        // equal ones pass and 26 fail.
        Assert.InRange(english.Count(text => texts.GetText(text.Key)!.GetText() == text.Value), 0, english.Count / 4);
    }
}
