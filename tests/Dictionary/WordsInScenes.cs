/*
 * Checks the names of characters and the two holders that scene objects use for words: one
 * announces a word to its subscribers, the other keeps a list without duplicates.
 */
using Japanese;

namespace Tests.DictionaryTests;

/// <summary>Objects of a scene carry words and show what the player knows of them.</summary>
public sealed class WordsInScenes : GameTest
{
    [Fact]
    public void Names_always_show_their_readings_and_lead_to_themselves()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        // Furigana is switched off to show that GetText on a name ignores the option, while
        // ToDisplayString follows its own showFurigana argument.
        GameOptions.Instance.Furigana.SetValue(false);
        var (bell, master) = (new NPCNameModel("N001", "ポンベル", ""), new NPCNameModel("N007", "大西", "大[おお]西[にし]"));

        // With empty furigana the reading falls back to the name itself.
        Assert.Equal(("<link=n:N001>ポンベル</link>", "ポンベル", "Name"), (bell.GetText(), bell.Reading, bell.Meaning));
        Assert.Equal($"<link=n:N007>{FuriganaUtils.FormatAllFurigana("大[おお]西[にし]", show: true)}</link>", master.GetText());
        Assert.Equal("<style=NPC><link=n:N007>大西</link></style>", master.ToDisplayString(showFurigana: false, withColor: true));
        Assert.Equal((false, true), (((IJapaneseWordWithMeaning)bell).HasKanji(), ((IJapaneseWordWithMeaning)master).HasKanji()));
    }

    [Fact]
    public void A_word_is_announced_each_time_it_is_set_and_listed_once()
    {
        var word = Assets.Load<JapaneseWordDictionary>("Text/Words").Get("K00050");
        var (holder, heard) = (new ReactiveDictionayEntryDataHolder(), new List<DictionaryEntry?>());
        holder.DictionaryEntry.Subscribe(heard.Add);
        holder.SetValue(word);
        holder.SetValue(word);
        // The leading null is the value held at the time of subscribing. Setting the same word
        // again is still announced.
        Assert.Equal([null, word, word], heard);

        var list = new DictionaryEntryListDataContainer();
        list.Add(word!);
        // The copy is a different object with equal values, so the list must compare by value to
        // refuse it.
        list.Add(word! with { });
        Assert.Equal([word], list.List);
    }
}
