/*
 * Opens small scenes whose objects react to one lesson, passes or fails that lesson, and checks
 * which objects are active or marked. The constructor writes the lesson, the lesson list and the
 * saved-data holder as assets, which has to happen before the holder is loaded. Enter builds a
 * scene and sets _place, which Seen reads, so it must run before Seen is used. Finish then plays
 * the end of a lesson through the shared LessonsEvents and the holder.
 */
using Tests.SaveSystemTests;

namespace Tests.LessonTests;

/// <summary>Scenes change when the player passes a lesson.</summary>
public sealed class LessonsInTheWorld : SaveTest
{
    private readonly LessonsSavedDataHolder _lessons;

    public LessonsInTheWorld()
    {
        Write("Lessons/p1g1.json", """{ "type": "WordLessonData", "prefecture": 1, "group": 1 }""");
        Write("Lessons/All.json", """{ "type": "LessonDataList", "value": ["Lessons/p1g1"] }""");
        Write("Lessons.json", """{ "type": "LessonsSavedDataHolder", "saveFileName": "lessons", "gameLessons": "Lessons/All" }""");
        _lessons = Assets.Load<LessonsSavedDataHolder>("Lessons");
    }

    private static LessonData Lesson => Assets.Load<LessonData>("Lessons/p1g1");

    private string Seen => string.Join(' ', new[] { "Before", "After", "Old", "New" }.Where(name => _place.Child(name)!.ActiveSelf));

    private SceneObject _place = null!;

    /// <summary>
    /// The trigger text lands in the JSON directly behind the last property of its object, so it is
    /// either empty or starts with a comma.
    /// </summary>
    private void Enter(string trigger = "")
    {
        const string Lesson = """ "lessonSavedData": "Lessons", "lessonData": "Lessons/p1g1" """;
        // With two dollar signs only {{ }} is a placeholder, which leaves single braces to the
        // JSON.
        _place = OpenScene($$"""
            { "name": "Place",
              "ObjectSpawnerRelativeToLessonCompletion": [{ "object": "#Before", {{Lesson}} }, { "object": "#After", "isActiveAfterCompletion": true, {{Lesson}} }],
              "ObjectSwitcherAccordingToLessonCompletion": { "notCompletedObject": "#Old", "completedObject": "#New", {{Lesson}} },
              "children": [
                { "name": "Before" }, { "name": "After" }, { "name": "Old" }, { "name": "New" }, { "name": "Fired", "active": false },
                { "name": "Trigger", "TriggerAfterLessonCompleted": { "lesson": "Lessons/p1g1", "lessonSavedData": "Lessons" {{trigger}} }, "ObjectEnabler": { "gameObject": "#Fired" } }
              ] }
            """).Roots[0];
        Frames(2);
    }

    /// <summary>As the lesson screen does at its end.</summary>
    private void Finish(bool success)
    {
        // The event goes out before the progress is saved, so listeners hear of the end while the
        // holder still has the earlier state.
        LessonsEvents.Instance.LessonFinished(success, Lesson);
        Frames(2);
        // A null sequence stands for a passed lesson; one unsolved exercise leaves the lesson
        // begun but not completed.
        _lessons.SaveLessonProgress(Lesson, new ExerciceSequence(success ? null : [new Unsolved()]));
        Frames(4);
    }

    [Fact]
    public void Things_come_and_go_with_a_passed_lesson()
    {
        Enter();
        Finish(success: false);
        Assert.Equal("Before Old", Seen);
        Finish(success: true);
        Assert.Equal("After New", Seen);
        // No event is raised for this second scene, so it has to take its state from the saved
        // data.
        Enter();
        Assert.Equal("After New", Seen);
    }

    /// <summary>
    /// The lesson is already completed when the scene opens and is then passed again. By default
    /// neither moment fires. In the second case Fired is active from the start and stays so, hence
    /// true twice.
    /// </summary>
    [Theory]
    [InlineData("", false, false)]
    [InlineData(", \"triggerOnStartIfCompleted\": true", true, true)]
    [InlineData(", \"triggerOnlyFirstTimeLessonIsFinished\": false", false, true)]
    [InlineData(", \"triggerOnlyFirstTimeLessonIsFinished\": false, \"dontListenToLessonCompletion\": true", false, false)]
    public void A_trigger_may_count_lessons_that_were_passed_before(string trigger, bool firesAtOnce, bool firesAfterwards)
    {
        _lessons.CompleteLesson(Lesson, save: false);
        Enter(trigger);
        Assert.Equal(firesAtOnce, _place.Child("Fired")!.ActiveSelf);
        Finish(success: true);
        Assert.Equal(firesAfterwards, _place.Child("Fired")!.ActiveSelf);
    }

    [Fact]
    public void Whoever_gives_a_lesson_is_marked_from_its_beginning_to_its_end()
    {
        var people = OpenScene("""
            { "name": "Teacher", "LessonStarter": { "minigameData": "Lessons/p1g1", "lessonSavedData": "Lessons" },
              "LessonVisualIndicatorSpawner": { "indicatorTemplate": { "name": "Mark", "LessonReactiveDataContainer": {} } } },
            { "name": "Friend", "LessonStarter": { "minigameData": "Lessons/p1g1", "lessonSavedData": "Lessons" },
              "LessonVisualIndicatorSpawner": { "hideIfLessonNotStarted": true, "indicatorTemplate": { "name": "Mark", "LessonReactiveDataContainer": {} } } }
            """).Roots;
        Frames(2);
        Assert.Equal([1, 0], people.Select(static person => person.Children.Count));
        Assert.Equal(Lesson, people[0].Children[0].Get<LessonReactiveDataContainer>()!.Value);

        Finish(success: false);
        // A failed attempt counts as started, so the Friend, who hides the mark until then, now
        // shows one too.
        Assert.Equal([1, 1], people.Select(static person => person.Children.Count));
        Finish(success: true);
        Assert.Equal([0, 0], people.Select(static person => person.Children.Count));
    }

    /// <summary>
    /// Prepare and AutoFinish do nothing, so this exercise stays unsolved.
    /// </summary>
    private sealed class Unsolved() : Exercice(new DictionaryTopic(), isSkipable: false)
    {
        public override string Description => "";

        public override void Prepare() { }

        public override void AutoFinish() { }
    }

    private sealed class DictionaryTopic : ILessonTopic;
}
