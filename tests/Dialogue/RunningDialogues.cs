/*
 * Runs the dialogue system on small JSON assets and checks which text is shown, which events are
 * heard and in what order. The constructor writes the assets first, then opens the scene whose
 * components name them, then subscribes two recorders that append to _heard. A test begins a
 * dialogue with Start, moves it on through Runner or Manager, and compares Said, _heard or the
 * Outcome that Start returned. Frames stands between an action and a check where the effect needs
 * frames to pass.
 */
using Dialogue;
using Tests.EngineTests.Content;
using Tools;
using UIFlow;

namespace Tests.DialogueTests;

/// <summary>
/// Dialogues without anything that shows them. "Three" has the texts a, b and c. "Question" has two answers: the first leads
/// to "Three", or to "Wrong" when it is judged wrong; the second ends the dialogue. "Wrong" leads back to "Question".
/// </summary>
public sealed class RunningDialogues : ContentTest
{
    private readonly SceneObject _root;
    /// <summary>
    /// Both subscriptions of the constructor append here, so the list shows the order between the
    /// two events as well as their content.
    /// </summary>
    private readonly List<string> _heard = [];

    public RunningDialogues()
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        Write("Layer.json", """{ "type": "UIScreenLayer" }""");
        Write("Info.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        Write("Talk.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        Write("Current.json", """{ "type": "ReactiveDialogueNodeDataHolder" }""");
        Write("End.json", """{ "type": "ReactiveDialogueNodeDataHolder" }""");
        Write("Three.json", """{ "type": "DialogueNodeData", "texts": [{ "key": "a" }, { "key": "b" }, { "key": "c" }] }""");
        Write("Question.json", """
            {
                "type": "DialogueNodeData", "texts": [{ "key": "q" }],
                "answers": [
                    { "status": "correct", "text": { "key": "yes" }, "dialogue": "Three", "secondaryDialogue": "Wrong" },
                    { "status": "wrong", "text": { "key": "no" } }
                ]
            }
            """);
        // Its one answer has no text and only a target, so continuing after "w" goes on to
        // "Question" instead of ending.
        Write("Wrong.json", """{ "type": "DialogueNodeData", "texts": [{ "key": "w" }], "answers": [{ "dialogue": "Question" }] }""");
        Write("Silent.json", """{ "type": "DialogueNodeData" }""");
        // The "#" references lead to this same object, which is why the speaker's name "Aki" can
        // be read from the root's own ReactiveStringDataContainer.
        _root = OpenScene("""
            {
                "name": "Dialogues",
                "GameTextDataContainer": {}, "ReactiveStringDataContainer": {}, "ReactiveSpriteDataContainer": {},
                "DialogueDataContainer": { "endDialogueData": "End", "currentDialogueData": "Current" },
                "DialogueManager": { "objectNameData": "#", "portraitData": "#", "infoDialogueScreen": "Info", "interactiveDialogueScreen": "Talk" }
            }
            """).Roots[0];
        // The flag is read inside the callback, so it describes the dialogue that has just
        // finished.
        Runner.OnDialogueFinished.Subscribe(_ => _heard.Add(Runner.LastDialogueWasCanceled ? "canceled" : "finished"));
        // Skip(1) drops the value that the property hands out on subscription. "begun" is heard
        // when End goes back to null, so the first dialogue of a test does not add it: End is
        // still null then.
        End.Property.Skip(1).Subscribe(node => _heard.Add(node == null ? "begun" : "ended on " + node.Name));
    }

    private static DialogueManager Manager => DialogueManager.Instance;

    /// <summary>
    /// Loading has to give the same instance that the scene's container uses, or the subscriptions
    /// would hear nothing.
    /// </summary>
    private static ReactiveDialogueNodeDataHolder End => Assets.Load<ReactiveDialogueNodeDataHolder>("End");

    private DialogueDataContainer Runner => _root.Get<DialogueDataContainer>()!;

    private string Said => _root.Get<GameTextDataContainer>()!.Value!.Key;

    [Fact]
    public void Texts_follow_each_other_to_the_end()
    {
        var over = Start("Three");
        Assert.Equal(("a", "Aki"), (Said, _root.Get<ReactiveStringDataContainer>()!.Value));
        Runner.ContinueOrEndDialogue();
        Assert.Equal("b", Said);
        // From "b" one step back is possible. The second call finds no text before "a", returns
        // false and leaves "a" on the screen.
        Assert.True(Runner.GoToPreviousTextOfCurrentDialogue());
        Assert.False(Runner.GoToPreviousTextOfCurrentDialogue());
        Assert.Equal(("a", true), (Said, Runner.IsPreviousText));

        // From "a", two steps reach "c", and the dialogue still runs while its last text is shown.
        // Only the third step ends it.
        Runner.ContinueOrEndDialogue();
        Runner.ContinueOrEndDialogue();
        Assert.True(Manager.IsDialogueRunning);
        Runner.ContinueOrEndDialogue();
        Assert.False(Manager.IsDialogueRunning);
        Assert.Equal(["finished", "ended on Three"], _heard);

        // The recorders hear the end at once, but the stream from Start gives its value only after
        // frames have passed.
        Assert.Equal(0, over.Count);
        Frames(2);
        Assert.Equal(1, over.Count);
        Assert.Equal("finished", _heard[0]);
    }

    [Fact]
    public void Answers_lead_where_their_judgement_says()
    {
        var given = new List<DialogueAnswerStatus>();
        Runner.OnDialogueAnswer.Subscribe(answer => given.Add(answer.Status));
        Start("Question");
        var yes = Node("Question").GetAnswers()[0];

        // The judgement passed in decides, not the "correct" in the asset. Without going on, the
        // answer is still published but the text stays "q", so the two calls leave two entries in
        // the list of given answers.
        Runner.AnswerDialogue(yes, DialogueAnswerStatus.Wrong, goToNextDialogue: false);
        Assert.Equal("q", Said);
        Runner.AnswerDialogue(yes, DialogueAnswerStatus.Wrong, goToNextDialogue: true);
        Assert.Equal("w", Said);
        Runner.ContinueOrEndDialogue();
        Assert.Equal("q", Said);
        // Continuing on "Question" without an answer follows the first one to "Three". Nothing is
        // published for it, so the list below still has two entries.
        Runner.ContinueOrEndDialogue();
        Assert.Equal("a", Said);
        Assert.Equal([DialogueAnswerStatus.Wrong, DialogueAnswerStatus.Wrong], given);

        // The search follows links over several nodes: "Wrong" leads to "Question", and that leads
        // to "Three".
        Assert.True(Node("Wrong").ContainsNode(Node("Three")));
        Assert.False(Node("Wrong").ContainsNode(Node("Silent")));
    }

    [Fact]
    public void Only_one_dialogue_runs_at_a_time()
    {
        Start("Three");
        var (started, refused) = (0, new Outcome(Manager.DisplayTextInfoObservable(new GameText("sign", null))));
        Manager.OnInfoDialogueStarted.Subscribe(_ => started++);
        Frames(3);

        // No value but a completed stream is how a refusal looks to the caller. The running
        // dialogue keeps its text.
        Assert.Equal((0, true, 0, "a"), (refused.Count, refused.IsOver, started, Said));
    }

    [Fact]
    public void A_screen_that_the_player_closes_cancels_its_dialogue()
    {
        var over = Start("Three");
        // "Talk" is the manager's interactive screen. Closing it counts as a cancel, yet End still
        // receives the node and the stream from Start still gives its one value.
        Assets.Load<UIScreen>("Talk").Close();
        Frames(2);

        Assert.Equal(["canceled", "ended on Three"], _heard);
        Assert.Equal((1, true), (over.Count, Runner.CurrentDialogue.Value == null));
    }

    [Fact]
    public void A_dialogue_begun_at_the_end_of_another_runs_on()
    {
        var (reactions, lastHeard) = (0, new List<DialogueNodeData?>());
        // The counter is raised only when the node is "Three", and lets just the first such end
        // start "Question".
        End.Property.Where(node => node == Node("Three") && reactions++ == 0).Subscribe(_ => Start("Question"));
        // This listener comes after the one that starts "Question". If the new dialogue reset End
        // in the middle of the notification, it would hear null before "Three"; the expected order
        // rules that out.
        End.Property.Skip(1).Subscribe(lastHeard.Add);

        Start("Three");
        Manager.CancelDialogue();
        Frames(3);
        Assert.Equal([Node("Three"), null], lastHeard);
        Assert.Equal(["canceled", "ended on Three", "begun"], _heard);
        Assert.Equal(("q", Node("Question"), true), (Said, Runner.CurrentDialogue.Value, Manager.IsDialogueRunning));
    }

    [Fact]
    public void Things_happen_after_a_dialogue()
    {
        // "Silent" has no texts, so it is over as soon as it starts. End already holds it when the
        // late scene opens: the spawner acts on that value, while the trigger waits for a new end.
        Start("Silent");
        var late = OpenLate("""
            { "name": "Lamp", "active": false },
            { "name": "Door", "active": false },
            { "name": "A", "TriggerAfterDialogue": { "lastDialogueNode": "End", "trigger": "Silent" }, "ObjectEnabler": { "gameObject": "#Lamp" } },
            { "name": "B", "ObjectSpawnerAfterDialogue": { "lastDialogue": "End", "trigger": "Silent", "object": "#Door" } }
            """);
        Frames();
        Assert.Equal((false, true), (late.Roots[0].ActiveSelf, late.Roots[1].ActiveSelf));

        // An end on another node leaves the lamp off. The next end of "Silent" lights it at once,
        // without a frame in between.
        Start("Three");
        Manager.CancelDialogue();
        Assert.False(late.Roots[0].ActiveSelf);
        Start("Silent");
        Assert.True(late.Roots[0].ActiveSelf);
    }

    [Fact]
    public void A_dialogue_that_is_left_early_leads_nowhere()
    {
        var lesson = OpenLate("""
            { "name": "Lesson", "active": false },
            { "name": "A", "TriggerAfterDialogue": { "lastDialogueNode": "End", "trigger": "Three" }, "ObjectEnabler": { "gameObject": "#Lesson" } }
            """).Roots[0];
        Frames();

        // Both ways of leaving still put "Three" into End, as other tests here show, so the
        // trigger must also heed that the dialogue was canceled.
        Start("Three");
        Manager.CancelDialogue();
        Start("Three");
        Assets.Load<UIScreen>("Talk").Close();
        Frames(3);
        Assert.False(lesson.ActiveSelf);

        Start("Three");
        // Three texts need three steps: two to reach "c" and one to end.
        for (var text = 0; text < 3; text++)
            Runner.ContinueOrEndDialogue();
        Assert.True(lesson.ActiveSelf);
    }

    private static DialogueNodeData Node(string name) => Assets.Load<DialogueNodeData>(name);

    /// <summary>
    /// Outcome subscribes in its constructor, so the stream is listened to even where a test drops
    /// the result.
    /// </summary>
    private static Outcome Start(string node) => new(Manager.StartInteractiveDialogueObservable(Node(node), null, new GameText("Aki", null)));

    /// <summary>
    /// Takes the objects as a bare, comma-separated list and puts the brackets around them. With $$
    /// the single braces stay JSON and the doubled ones are filled in.
    /// </summary>
    private Scene OpenLate(string objects)
    {
        Write("Scenes/Late.json", $$"""{ "objects": [{{objects}}] }""");
        return Scenes.OpenOnTopNow("Scenes/Late");
    }

    /// <summary>
    /// Counts the values of a stream and notes its completion, so that "gave nothing" and "is over"
    /// can be told apart.
    /// </summary>
    private sealed class Outcome
    {
        public Outcome(Observable<Unit> stream) => stream.Subscribe(_ => Count++, _ => IsOver = true);

        public int Count { get; private set; }

        public bool IsOver { get; private set; }
    }
}
