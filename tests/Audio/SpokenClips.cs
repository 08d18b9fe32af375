/*
 * Compares the voice clips with the texts they speak: Studio names the outdated clips, and the
 * loaded dictionaries tell whether words and verb forms have audio.
 */
using Tools.Voices;

namespace Tests.AudioTests;

public sealed class SpokenClips : GameTest
{
    /// <summary>Story lines may lack their clips, because they are still being edited.</summary>
    [Fact]
    public void Say_what_stands_in_the_tables()
    {
        // Only clips outside JapaneseTextsFd have to be current; the failure message lists the
        // rest by name.
        var outdated = Studio.FindOutdated().Where(static clip => !clip.StartsWith(AudioPaths.JapaneseTextsFd, StringComparison.Ordinal)).ToArray();
        Assert.True(outdated.Length == 0, $"Run \"tools/Voices/speak\": {string.Join(", ", outdated)}");
    }

    [Fact]
    public void Are_found_by_words_forms_and_names()
    {
        var words = Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues();
        Assert.DoesNotContain(words, static word => !word.HasAudio());
        Assert.DoesNotContain(Assets.Load<ConjugatedEntriesDictionaryVariable>("Dictionary/VerbForms").Values, static form => !form.HasAudio());
    }
}
