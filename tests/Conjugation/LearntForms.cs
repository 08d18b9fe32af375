/*
 * Checks how learnt forms are loaded, unlocked, announced, filtered and written back. The
 * constructor lays out a small world of two word types, three forms and three taught pairs of form
 * and type, with politeVerb as the default. The tests then put a save in the slot or leave it
 * empty, load the holder and compare its answers with the file. The file stores the keys of the
 * taught pairs, not the tags of the forms.
 */
using Tests.SaveSystemTests;

namespace Tests.ConjugationTests;

/// <summary>The learnt conjugation forms are saved in the slot.</summary>
public sealed class LearntForms : SaveTest
{
    private const string File = "forms.data";

    public LearntForms()
    {
        foreach (var type in (string[])["verb", "adjective"])
            Write($"Types/{type}.json", $$"""{ "type": "ConjugableEntryType", "key": "{{type}}" }""");
        foreach (var tag in (string[])["polite", "past", "wish"])
            Write($"Forms/{tag}.json", $$"""{ "type": "ConjugationFormData", "tag": "{{tag}}" }""");
        WriteTaught("politeVerb", "polite", "verb");
        // Marked as not eligible for tests, so that the filtered lists differ from the full one.
        WriteTaught("pastVerb", "past", "verb", """, "elligibleForTest": false""");
        WriteTaught("politeAdjective", "polite", "adjective");
        Write("All.json", """{ "type": "UnlockableConjugationFormArrayData", "value": ["Taught/politeVerb", "Taught/pastVerb", "Taught/politeAdjective"] }""");
        Write("Forms.json", """
            {
              "type": "ConjugationSaveDataHolder", "saveFileName": "forms", "isCrypted": false, "allConjugatedForms": "All",
              "defaultValue": { "V": ["politeVerb"] }
            }
            """);
    }

    private static ConjugationSaveDataHolder Learnt => Assets.Load<ConjugationSaveDataHolder>("Forms");

    /// <summary>
    /// An empty file and one without V both fall back to the default of one form, whereas an empty
    /// list is respected and gives none. The unknown key "gone" is dropped, so three keys load as
    /// two, and saving writes only those two.
    /// </summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("{}", 1)]
    [InlineData("""{"V":[]}""", 0)]
    [InlineData("""{"V":["pastVerb","gone","politeAdjective"]}""", 2)]
    public void Come_from_the_file_or_else_from_the_first_lesson(string file, int count)
    {
        WriteInSlot(File, file);
        Assert.True(Learnt.Load(Slot));
        Assert.Equal(count, Learnt.Count);
        Learnt.Save();
        Assert.Equal(count, Learnt.ReadData(Slot)!.V!.Length);
    }

    [Fact]
    public void Are_announced_and_saved_once()
    {
        Learnt.Load(Slot);
        var announced = new List<string>();
        // Records whether the file exists at the moment of the announcement. The first unlock
        // reports False because subscribers hear of it before it is saved.
        Learnt.OnUnlocked.Subscribe(form => announced.Add($"{form.Key} {Learnt.SaveFileExists(Slot)}"));
        OpenScene("""{ "name": "Teacher", "ConjugationFormUnlocker": { "saveData": "Forms", "conjugationFormData": "Taught/pastVerb" } }""");
        var teacher = Scenes.Find<ConjugationFormUnlocker>()!;

        Assert.False(teacher.HasNoEffect());
        teacher.Trigger();
        // The second trigger finds the form already learnt and must not announce it again.
        teacher.Trigger();
        Assert.True(teacher.HasNoEffect());
        // Announced like the other, but kept out of the file, which still lists two keys at the
        // end.
        Learnt.Unlock(Assets.Load<UnlockableConjugationForm>("Taught/politeAdjective"), save: false);

        Assert.Equal(["pastVerb False", "politeAdjective True"], announced);
        Assert.Equal(["politeVerb", "pastVerb"], Learnt.ReadData(Slot)!.V!);
    }

    [Fact]
    public void Belong_to_a_type_of_words()
    {
        WriteInSlot(File, """{"V":["politeVerb","pastVerb"]}""");
        Learnt.Load(Slot);
        var verb = Assets.Load<ConjugableEntryType>("Types/verb");

        // A form is learnt per type: polite is known for verbs yet not for adjectives, because
        // politeAdjective is absent from the save. No taught pair uses wish, so it cannot be
        // unlocked for verbs.
        Assert.True(Learnt.IsUnlocked(Form("past"), verb));
        Assert.False(Learnt.IsUnlocked(Form("wish"), verb));
        Assert.False(Learnt.IsUnlocked(Form("polite"), Assets.Load<ConjugableEntryType>("Types/adjective")));
        Assert.Equal(["politeVerb", "pastVerb"], Learnt.GetUnlockedFormsForType(verb, onlyElligibleForTest: false).Select(form => form.Key));
        Assert.Equal(["politeVerb"], Learnt.GetUnlockedFormsForType(verb, onlyElligibleForTest: true).Select(form => form.Key));
        Assert.Equal(["politeVerb"], Learnt.GetUnlockedFormsForTest().Select(form => form.Key));

        static ConjugationFormData Form(string tag) => Assets.Load<ConjugationFormData>("Forms/" + tag);
    }

    private void WriteTaught(string key, string form, string type, string more = "") =>
        Write($"Taught/{key}.json", $$"""
            { "type": "UnlockableConjugationForm", "key": "{{key}}", "conjugationForm": "Forms/{{form}}", "conjugableType": "Types/{{type}}"{{more}} }
            """);
}
