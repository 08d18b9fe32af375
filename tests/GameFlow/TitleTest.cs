/*
 * Gives tests that start at the title screen their common ground: opening it, preparing slots and
 * learned words, and finding and clicking widgets. Slots from KeepGame are meant to exist before
 * StartGame opens the title. Widgets are found by name or text through FindWidget, on which Widget
 * and ClickOn build. Exceptions that the game logs are gathered in LoggedFaults from construction
 * until Dispose, for derived classes to check.
 */
using FeatureUnlock;
using SaveSystem;
using UIFlow;

namespace Tests.GameFlowTests;

/// <summary>Starts the game at the title screen.</summary>
public abstract class TitleTest : GameTest
{
    /// <summary>
    /// Initializers run before the constructor's body, so the list already exists when its Add is
    /// subscribed.
    /// </summary>
    protected TitleTest() => Log.ExceptionThrown += LoggedFaults.Add;

    protected List<Exception> LoggedFaults { get; } = [];

    protected static UIScreenStack Stack => Assets.Load<UIScreenStack>("Screens/Stack");

    /// <summary>The screens that are open, from the bottom to the top.</summary>
    protected static string OpenScreens => string.Join(" ", Stack.Stack.Select(static screen => screen.Name));

    protected static LearningWordsSaveDataHolder Reviews => Assets.Load<LearningWordsSaveDataHolder>("Saves/Reviews");

    protected static LanguageTest RunningTest => Assets.Load<LanguageTestVariable>("Tests/Current").Value!;

    public override void Dispose()
    {
        // Unsubscribes before the base cleans up, so faults logged during that are not gathered.
        // The list itself stays readable for a derived Dispose.
        Log.ExceptionThrown -= LoggedFaults.Add;
        base.Dispose();
    }

    protected static void StartGame()
    {
        Scenes.OpenOnTopNow("Scenes/Start");
        Seconds(0.5);
    }

    /// <summary>Saves a slot with this play time; slots saved later count as played more recently.</summary>
    protected static string KeepGame(string name, long seconds = 0)
    {
        // The folder is named after the length of the name and the seconds: "Haru" with 3 gives
        // "43". Names of equal length need different seconds, or they share a slot.
        var slot = $"{SaveManager.DefaultSaveDirectory}/{name.Length}{seconds}";
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").WriteData(slot, new SerializableCharacterNameSavedData { N = name });
        Assets.Load<GameDurationSavedDataHolder>("Saves/GameDuration").WriteData(slot, new SerializableGameDurationSavedData { D = seconds });
        // The slot just written is counted too, so each new folder is stamped one day later than
        // the one before. Real write times could lie too close together to give an order.
        var played = new DateTime(2031, 4, 1, 12, 0, 0).AddDays(Directory.GetDirectories(SaveManager.DefaultSaveDirectory).Length);
        foreach (var file in Directory.GetFiles(slot))
            File.SetLastWriteTimeUtc(file, played);
        Directory.SetLastWriteTimeUtc(slot, played);
        return slot;
    }

    protected static void Unlock(string feature) =>
        Assets.Load<FeaturesSavedDataHolder>("Saves/Features").UnlockFeature(Assets.Load<FeatureData>("Story/Features/" + feature), save: true);

    /// <summary>Takes the words of the next lessons that are not finished.</summary>
    protected static void LearnWords(int lessonCount)
    {
        var (finished, words) = (Assets.Load<LessonsSavedDataHolder>("Saves/Lessons"), Assets.Load<JapaneseWordDictionary>("Text/Words"));
        var lessons = Assets.Load<LessonDataList>("Lessons/All").Value.OfType<WordLessonData>().Where(lesson => !finished.IsLessonFinished(lesson));
        // ToArray settles the choice of lessons before CompleteLesson changes what the filter
        // asks.
        foreach (var lesson in lessons.Take(lessonCount).ToArray())
        {
            finished.CompleteLesson(lesson, save: true);
            foreach (var word in words.GetWordsFromLesson(lesson) ?? [])
            {
                Assets.Load<WordsSavedDataHolder>("Saves/Words").UnlockWord(word.Key, save: false);
                // Proper nouns are unlocked but do not enter the reviews.
                if (!word.IsProperNoun())
                    Reviews.AddNewWord(word.Key, save: false);
            }
        }

        // The words were added with save: false, so the reviews are written once, here.
        Reviews.Save();
    }

    /// <summary>Clicks on a visible widget, which is named or shows the text.</summary>
    protected static void ClickOn(string nameOrText)
    {
        var rect = Widget(nameOrText).Rect;
        var (x, y) = rect.ToWorld(rect.Area.Center);
        Click(x, y);
        Seconds(0.5);
    }

    /// <summary>The bottom-most widget with this name or text, when several screens have one.</summary>
    protected static Selectable Widget(string nameOrText) =>
        FindWidget(nameOrText) ?? throw new InvalidOperationException($"There is no \"{nameOrText}\". Open: \"{OpenScreens}\".");

    /// <summary>
    /// Only interactable widgets count, and the last match in the order of FindAll wins. The text
    /// is that of the first label found below the widget. Without a match the result is null, which
    /// Widget turns into an exception that lists the open screens.
    /// </summary>
    protected static Selectable? FindWidget(string nameOrText) => Scenes.FindAll<Selectable>()
        .FindLast(widget => widget.IsInteractable && (widget.Object.Name == nameOrText || widget.GetBelow<Label>()?.Text == nameOrText));
}
