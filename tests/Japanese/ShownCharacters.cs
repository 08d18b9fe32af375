/*
 * Checks that a view's character container follows a shared kana variable, and that characters are
 * compared by their text.
 */
using Japanese;
using Tests.EngineTests.Content;

namespace Tests.JapaneseTests;

/// <summary>The views of a character follow what their object holds.</summary>
public sealed class ShownCharacters : ContentTest
{
    [Fact]
    public void Views_follow_a_shared_kana_and_are_refreshed_when_they_appear()
    {
        Write("Values/Kana.json", """{ "type": "KanaReactiveVariable" }""");
        var shared = Assets.Load<KanaReactiveVariable>("Values/Kana");
        shared.SetValue(new Kana("あ"));
        var view = OpenScene("""
            { "name": "View", "JapaneseCharacterDataContainer": {}, "KanaDataSetterFromVariable": { "kanaVariable": "Values/Kana", "forceOnEnable": true } }
            """).Roots[0];
        var heard = new List<string>();
        view.Get<JapaneseCharacterDataContainer>()!.Property.Subscribe(character => heard.Add(character!));

        shared.SetValue(new Kana("あ"));
        shared.SetValue(new Kana("か"));
        view.SetActive(false);
        view.SetActive(true);

        // あ is heard once, although an equal one was set again as a new object. The second か comes
        // from switching the view off and on, through forceOnEnable.
        Assert.Equal(["あ", "か", "か"], heard);
    }

    [Fact]
    public void Characters_are_equal_when_their_text_is()
    {
        Assert.Equal<JapaneseCharacter>(new Kana("あ"), new Kanji('あ'));
        // Equal characters of different classes need equal hash codes, or sets and dictionaries
        // would treat them as two.
        Assert.Equal(new Kana("あ").GetHashCode(), new Kanji('あ').GetHashCode());
    }
}
