/*
 * Writes slots as older versions left them, runs the versioning over them and checks what the
 * records gain. Records are given in a short notation, a holder's name followed by its JSON in
 * single quotes, with bars between holders. The first test calls the versioning step directly
 * through Migrate, once above the step's last version and then at it. The second loads whole slots
 * into the game with Continue, and the third makes one record unreadable to see that the others
 * still gain theirs.
 */
using SaveSystem;

namespace Tests.SaveTests;

public sealed class OlderSlots : SlotFilesTest
{
    /// <summary>
    /// A constant, because attribute arguments can only be joined from constants. Several rows
    /// expect these forms in this order, before or after the form that the row itself adds.
    /// </summary>
    private const string FirstForms = "'verbPolite','desuDictionary','desuPolite','naDictionary','naPolite','iDictionary','iPolite'";

    /// <summary>Each step with the last version that it changes.</summary>
    [Theory]
    [InlineData(10100, "Quests {'C':['planeToJapan','torbekLuggage']} | Achievements {'K':['lostLuggage','days7']}", "Achievements {'K':['lostLuggage','days7','flightToJapan']}")]
    [InlineData(10100, "Minigames {'M':[{'Key':'zephrin'},{'Key':'velmiraKanji'}]} | Lessons {'C':['pombelWriting','longVowels']}", "Achievements {'K':['zephrin','velmiraKanji','pombel','kabuki']}")]
    [InlineData(10100, "Secrets {'S':['realNinja','velmiraLove']} | Battles {'B':[{'K':'rival1','S':1500}]}", "Achievements {'K':['ninja','velmiraLove','secret','rival3Stars']}")]
    [InlineData(10100, "Scene {'Scene':'p1Train'}", "Scene {'Scene':'trainOkayama'}")]
    [InlineData(10100, "ConjugationForms {'V':['verbTe']}", "ConjugationForms {'V':['verbTe'," + FirstForms + "]}")]
    [InlineData(10100, "Hankos {'H':['kagawa']} | Lessons {'C':['masen','p0g1'],'R':[{'K':'masen'}]}", "Lessons {'C':['p0g1','kagawaMaster'],'R':[]} | Achievements {'K':['kagawaHanko']} | ConjugationForms 'verbPoliteNegative'")]
    [InlineData(10100, "Features {'F':['kanjidex']}", "Features {'F':['kanjidex','verbDictionaryForm']} | Lessons 'velmiraDictionary' | Achievements 'kanjidex' | ConjugationForms 'verbDictionary'")]
    [InlineData(10100, "Lessons {'C':['deharimasen']}", "ConjugationForms {'V':[" + FirstForms + ",'desuNegative']}")]
    [InlineData(10200, "Secrets {'S':['a','b','c','d','e']}", "Achievements {'K':['fiveSecrets']}")]
    [InlineData(10200, "Lessons {'C':['naAdjIntro']}", "ConjugationForms {'V':[" + FirstForms + ",'naNoun']}")]
    [InlineData(10399, "Quests {'C':['roadToKurashiki'],'R':[{'K':'gardenCats','O':['a']}]}", "Quests [{'K':'gardenCats','O':['a']},{'K':'kurashiki','O':[]}]")]
    [InlineData(10499, "Lessons {'C':['p2g6']} | Badges {'B':[{'K':'other','V':3}]}", "Features ['focusTest'] | Badges [{'K':'other','V':3},{'K':'focusTest','V':1}]")]
    [InlineData(10709, "Lessons {'C':['naAdjNegation']}", "ConjugationForms 'naPlainNegativeColl','naNegativeColl','naNegativeCasualColl'")]
    [InlineData(10709, "Quests {'C':['roadToKibitsu']}", "Quests [{'K':'kibitsuJinja','O':[]}]")]
    [InlineData(10799, "Quests {'C':['kibitsuJinja']}", "Quests [{'K':'bizen','O':[]}]")]
    [InlineData(10899, "Quests {'C':['bizen']}", "Quests [{'K':'buddhistSchool','O':[]}]")]
    [InlineData(10899, "PlayerPosition {'X':3,'Y':4,'S':'roadToKurashiki_path'}", "PlayerPosition {'X':'-Infinity','Y':'-Infinity','S':'roadToKurashiki_path'}")]
    [InlineData(10999, "Quests {'C':['buddhistSchool']}", "Quests [{'K':'hinase','O':[]}]")]
    [InlineData(999999, "Quests {'C':['hinase']} | Items {'I':[{'K':'harmonica','C':1}]}", "Quests [{'K':'castle','O':[]}] | Achievements {'K':['harmonica']}")]
    [InlineData(10504, "", "Changelog '1.05.00'")]
    [InlineData(10600, "", "Changelog {'K':['1.06.00','1.07.00','1.08.00','1.09.00','1.10.00','1.00.0000','1.00.0015']}")]
    [InlineData(1000014, "", "Changelog {'K':['1.00.0015']}")]
    public void Gain_what_their_version_lacks_and_gain_it_once(int version, string before, string gained)
    {
        Write(before);
        // One version above the last that the step changes, so the gain must not appear. A row
        // with 10100 is first run as 10101.
        Migrate(version + 1);
        Assert.All(Split(gained), static record => Assert.DoesNotContain(record.Json, Read(record.Holder), StringComparison.Ordinal));

        // The slot is emptied so that nothing written by the first run can pass for a gain of the
        // second.
        Directory.Delete(Slot, recursive: true);
        Directory.CreateDirectory(Slot);
        Write(before);
        Migrate(version);
        // Migrate sets the old version again, so the step meets records that it has already
        // changed. Where a row gives the whole list with its closing bracket, an entry added twice
        // would break the match: 'flightToJapan' must be followed directly by the bracket.
        Migrate(version);

        // A row may give only a piece of a record, since the text need only occur somewhere in it.
        Assert.All(Split(gained), static record => Assert.Contains(record.Json, Read(record.Holder), StringComparison.Ordinal));
        Assert.Empty(Failures);
    }

    /// <summary>
    /// The number of notes falls as the version gets newer. The order is that of the rows and not
    /// of the digits: 1.00.0000 comes after 1.10.00 and has one note left where that has two. An
    /// empty version counts as the oldest.
    /// </summary>
    [Theory]
    [InlineData("", 8)]
    [InlineData("1.01.00", 8)]
    [InlineData("1.02.00", 8)]
    [InlineData("1.03.00", 8)]
    [InlineData("1.04.00", 8)]
    [InlineData("1.05.00", 8)]
    [InlineData("1.06.00", 7)]
    [InlineData("1.07.00", 6)]
    [InlineData("1.08.00", 4)]
    [InlineData("1.09.00", 3)]
    [InlineData("1.10.00", 2)]
    [InlineData("1.00.0000", 1)]
    public void Of_each_version_load_into_the_game(string version, int unreadNotes)
    {
        SetVersion(version);
        Write("Scene {'Scene':'airport_ground'} | Quests {'C':['planeToJapan','hinase']} | Lessons {'C':['p0g1']} | Features {'F':['dictionary']}");

        Continue();

        // The slot must also carry the running game's version afterwards, which shows that the
        // migration was completed and recorded.
        Assert.Equal(("airport_ground", App.Version), (Scenes.Active.Name, File.ReadAllText(Slot + "/version.data")));
        // Counts the notes by the commas between them: eight notes have seven commas, and a single
        // note has none and gives 1.
        Assert.Equal(unreadNotes, Read("Changelog").Split(',').Length);
        Assert.Empty(Failures);
    }

    [Theory]
    [InlineData("eyJLIjpb")]
    [InlineData("no Base64!")]
    public void Keep_an_unreadable_record_and_gain_all_that_does_not_need_it(string text)
    {
        Write("Quests {'C':['hinase']} | Items {'I':[{'K':'harmonica','C':1}]}");
        // Written straight to the file after the other records, going round the notation of Write,
        // so that the text lands there unchanged.
        File.WriteAllText(FileOf("Achievements"), text);

        Migrate(11000);

        // Exactly one failure is expected, and the next check makes sure that the unreadable text
        // was kept rather than replaced by an empty record.
        Assert.Equal(["Achievements"], Failures);
        Assert.Equal(text, File.ReadAllText(FileOf("Achievements")));
        // The finished quest 'hinase' still leads to 'castle', although the achievement for the
        // harmonica in the same slot can't be added.
        Assert.Contains("'castle'", Read("Quests"), StringComparison.Ordinal);
        Assert.Contains("'1.00.0015'", Read("Changelog"), StringComparison.Ordinal);
    }

    private static void Migrate(int version)
    {
        // The number is written as plain digits, such as 10101, unlike the dotted versions of the
        // loading test.
        SetVersion($"{version}");
        // Checks the slot without starting the game, so a test sees only what the versioning
        // itself writes.
        Assets.Load<BaseVersioning>("Saves/Versioning").VersioningCheck(Slot);
    }
}
