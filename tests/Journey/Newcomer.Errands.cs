/*
 * Turns short strings such as "row ritsurin.day island bridge" into play. Run splits them into
 * words and Do picks a case by the first word; a deed without its own case goes to Achieve, which
 * gets leads from the Guide, chooses the nearest and has Follow walk there map by map. Pursue does
 * a quest by giving the "by" line of each open objective back to Do. IsAchieved reads the save
 * holders to tell what is already done and whether a deed has worked.
 */
using Achievements;
using CharacterSkins;
using FeatureUnlock;
using Inventory;
using Localization;
using Minigames;
using Quest;
using Secrets;
using Tools.Story;
using Tools2D;

namespace Tests.JourneyTests;

/// <summary>How the newcomer runs the errands of the files in "Errands", whose README lists the kinds.</summary>
public abstract partial class Newcomer
{
    private const int MostTries = 6;

    private Guide? _guide;

    protected static string Here => Scenes.Active.Name;

    /// <summary>
    /// Built at first use and then kept, so tests that need no guide don't read the content.
    /// </summary>
    protected Guide Guide => _guide ??= new Guide(Path.Combine(Repository, "content"));

    protected static string ErrandsFolder => Path.Combine(Repository, "tests", "Journey", "Errands");

    /// <summary>
    /// The device and the calendar are set before the game starts, so that its start already meets
    /// them.
    /// </summary>
    protected void BeginGame(string device, string language)
    {
        TakeUp(device);
        Time.Calendar = _calendar;
        StartGame();
        LocalizationManager.Instance.SetLanguage(language);
        Press((Button)Widget("NewGame"));
        PlayUntil(HasTime, "the first place");
    }

    /// <summary>Fills the slot with all that the story gives before a place, and goes on there.</summary>
    protected void SkipTo(string place)
    {
        Assert.Equal(DevConsole.ErrorCodes.OK, Assets.Load<UnlockUntilCommand>("Commands/UnlockUntil").Process([place, UnlockUntilCommand.NoOptionalArg]));
        // This only ever switches the option on: with the mouse it becomes true, with other
        // devices it stays as it was.
        WalkOptions.Instance.ClickToMoveEnabled.Value |= _device == "mouse";
        PlayUntil(() => Here == Guide.FirstMapOf(place) && HasTime(), place);
    }

    /// <summary>
    /// Place and prefecture records are matched by their first value, and the order of the script
    /// decides which place is first.
    /// </summary>
    protected string FirstPlaceOf(string prefecture) =>
        Guide.Script.All("place").First(place => place.Values[0] == Guide.Script.Find("prefecture", prefecture, null!).Values[0]).Key;

    protected void Run(params IEnumerable<string> errands)
    {
        foreach (var errand in errands)
        {
            _errand = errand;
            // Words are split at single spaces, so no key may contain a space, and a doubled space
            // would add an empty word.
            Do(errand.Split(' '));
        }
    }

    /// <summary>
    /// Null means that no save records this kind of deed. Callers therefore compare with false: "==
    /// false" is surely not done yet, and "!= false" lets kinds without a record pass.
    /// </summary>
    private bool? IsAchieved(string kind, string key) => kind switch
    {
        "lesson" => Assets.Load<LessonsSavedDataHolder>("Saves/Lessons").IsLessonFinished(key),
        "battle" => Assets.Load<BattleSavedDataHolder>("Saves/Battles").HasWonBattle(key),
        "secret" => Assets.Load<SecretsSavedDataHolder>("Saves/Secrets").IsSecretFound(key),
        "game" => Assets.Load<MinigameSavedDataHolder>("Saves/Minigames").HasPlayedGame(key),
        "loot" => Assets.Load<InventorySaveDataHolder>("Saves/Items").HasItem(Assets.Load<ItemData>("Story/Items/" + key)),
        "feature" => Assets.Load<FeaturesSavedDataHolder>("Saves/Features").IsFeatureUnlocked(key),
        "achievement" => Assets.Load<AchievementSaveDataHolder>("Saves/Achievements").IsUnlocked(key),
        "outfit" => Guide.Script.Find("outfit", key, null!).Values.All(Assets.Load<SkinsUnlockedSavedDataHolder>("Saves/UnlockedSkins").IsUnlocked),
        "hanko" => Assets.Load<HankoSavedDataHolder>("Saves/Hankos").IsUnlocked(Assets.Load<HankoData>("Story/Hankos/" + key)),
        _ => null,
    };

    private void Do(string[] errand)
    {
        PlayUntil(HasTime, "a free moment");
        switch (errand)
        {
            case ["restart"]:
                PlayOnTomorrow();
                break;
            case ["review"]:
                Review();
                break;
            case ["focus"]:
                TakeFocusTest();
                break;
            case ["quest" or "objective", var key]:
                Pursue(key);
                break;
            // Null fails here as well, so only kinds that IsAchieved knows can be asked for.
            case ["has", var kind, .. var keys]:
                Assert.All(keys, key => Assert.True(IsAchieved(kind, key), $"The player lacks the {kind} {key}."));
                break;
            case ["is", var place]:
                Assert.Equal(place.Replace('.', '_'), Here);
                break;
            case ["lesson", .. var lessons]:
                foreach (var lesson in lessons.Where(lesson => IsAchieved("lesson", lesson) == false))
                    Achieve("lesson", lesson);
                break;
            case ["words", var prefecture, var groups]:
                Do(["lesson", .. Quests.LessonsOf(prefecture, groups)]);
                break;
            // The people are alternatives separated by "|", and the nearest one gets the gift. The
            // item is fetched first if the player lacks it; words after the people are ignored.
            case ["gift", var item, var people, ..]:
                if (IsAchieved("loot", item) == false)
                    Achieve("loot", item);
                Follow(ChooseNearest(people.Split('|').SelectMany(Guide.FindPerson), people), item);
                break;
            case ["reach", var place]:
                // The first two parts name the map and a third one names a mark: "a.b.c" leads to
                // the map a_b and the spot "mark/c". Without a third part, arriving on the map is
                // enough.
                Follow(new Lead(string.Join('_', place.Split('.')[..2]), place.Split('.') is [_, _, var mark] ? "mark/" + mark : null, []));
                break;
            case ["visit", var place, var spot]:
                Follow(new Lead(place.Replace('.', '_'), spot, []));
                break;
            case ["row", var place, .. var landings]:
                Do(["reach", place]);
                foreach (var landing in landings)
                {
                    // Land leaves the player ashore, so a second landing needs boarding again. A
                    // player who is already aboard goes straight on.
                    if (Boat == null)
                        Board();
                    Land(landing);
                }

                break;
            case ["cutscene", var key]:
                // IsAchieved has no record for "scene", so this only checks that a lead was found
                // and could be followed.
                Achieve("scene", key);
                break;
            default:
                // The errand needs at least a kind and a key, because Achieve reads its second
                // word.
                Achieve(errand);
                break;
        }
    }

    private void PlayOnTomorrow()
    {
        Restart();
        TakeUp(_device);
        // The same calendar is moved on and handed over again before the start, so days add up:
        // after two restarts the game is two days on.
        _calendar.Now += TimeSpan.FromDays(1);
        Time.Calendar = _calendar;
        StartGame();
        Press((Button)Widget("Continue"));
        PlayUntil(HasTime, "the saved game");
    }

    /// <summary>Does the objectives of a quest in their order: all, or up to the one that is named.</summary>
    private void Pursue(string key)
    {
        var quest = Guide.Script.Find("quest", key.Split('.')[0], null!);
        var (progress, asset) = (Assets.Load<QuestSaveDataHolder>("Saves/Quests"), Assets.Load<Quest.Quest>("Story/Quests/" + quest.Key));
        bool HasBegun() => progress.IsStarted(asset) || progress.IsQuestCompleted(asset);
        // Only a quest that starts with a dialogue node is begun here. Any other must have been
        // begun by earlier errands, or the check below fails.
        if (!HasBegun() && quest.One("starts") is ["node", ..] start)
            Do(start);
        Assert.True(HasBegun(), $"The quest {quest.Key} has not begun.");

        foreach (var objective in Guide.ObjectivesOf(quest.Key))
        {
            _errand = objective.Key;
            // An objective that is already done costs no errand. Otherwise its errand is repeated
            // up to six times, since one run may not be enough.
            for (var tries = 0; !Guide.IsDone(objective.Key); tries++)
            {
                Assert.True(tries < MostTries, $"\"{string.Join(' ', objective.One("by")!)}\" does not complete {objective.Key}.");
                Do(objective.One("by")!);
            }

            if (objective.Key == key)
                return;
        }
    }

    private void Achieve(params string[] deed)
    {
        Follow(ChooseNearest(Guide.FindLeads(deed), string.Join(' ', deed)));
        Assert.True(IsAchieved(deed[0], deed[1]) != false, $"\"{string.Join(' ', deed)}\" came to nothing, with {Situation}.");
    }

    private Lead ChooseNearest(IEnumerable<Lead> leads, string what)
    {
        // A lead that holds everywhere is looked for on the current map. Leads without a route
        // drop out, and among equally short routes the first one wins, as OrderBy keeps their
        // order. If none is left, the default tuple holds a null lead, which the check below
        // catches.
        var nearest = leads
            .Select(static lead => lead.Map == ScriptRecord.Everywhere ? lead with { Map = Here } : lead)
            .Select(lead => (Lead: lead, Route: Guide.FindRoute(Here, lead.Map)))
            .Where(static way => way.Route != null)
            .OrderBy(static way => way.Route!.Count)
            .FirstOrDefault().Lead;
        Assert.True(nearest != null, $"Nobody who can be reached offers \"{what}\", with {Situation}.");
        return nearest;
    }

    private void Follow(Lead lead, string? gift = null)
    {
        for (var exits = 0; Here != lead.Map; exits++)
        {
            // The route is sought again on every map and only its first exit is used, so the walk
            // recovers if an exit or a scene ends somewhere unexpected.
            var route = Guide.FindRoute(Here, lead.Map);
            Assert.True(route != null && exits < 100, $"There is no way to {lead.Map}, with {Situation}.");
            Visit(route[0]);
            Assert.True(Here != route[0].Map, $"\"{route[0].Spot}\" leads nowhere, with {Situation}.");
        }

        if (lead.Spot != null)
            Visit(lead, gift);
    }
}
