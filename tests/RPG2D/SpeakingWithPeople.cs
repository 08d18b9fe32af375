/*
 * Checks talking to people, taking things and reading boards through the dialogue managers, in a
 * scene made of JSON. The constructor writes the data first, because the scene refers to it by
 * name, then opens the scene and starts to note who begins and ends. TurnTo starts an interaction,
 * ReadOn turns one page or closes the dialogue, and the tests look at the current person, the
 * notes, the bag and the active objects. One dialogue runs at a time, and several tests rest on
 * what happens to a second one.
 */
using Dialogue;
using RPG2D;
using Tests.EngineTests.Content;

namespace Tests.RPG2DTests;

/// <summary>Aki says one thing, a jar can be taken, a board can be read. The player stands at (0, 0).</summary>
public sealed class SpeakingWithPeople : ContentTest
{
    private readonly Scene _scene;
    /// <summary>
    /// Begun and finished dialogues in the order of their events. A person without a key leaves
    /// just " begins".
    /// </summary>
    private readonly List<string> _heard = [];

    public SpeakingWithPeople()
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        Write("Layer.json", """{ "type": "UIScreenLayer" }""");
        Write("Info.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        Write("Talk.json", """{ "type": "UIScreen", "layer": "Layer", "stack": "Stack" }""");
        Write("Current.json", """{ "type": "ReactiveDialogueNodeDataHolder" }""");
        Write("End.json", """{ "type": "ReactiveDialogueNodeDataHolder" }""");
        Write("Hello.json", """{ "type": "DialogueNodeData", "texts": [{ "key": "hello" }] }""");
        // The first answer leads to "Taken", the empty second one leads nowhere, which is how the
        // player declines.
        Write("Take.json", """{ "type": "DialogueNodeData", "texts": [{ "key": "Take it?" }], "answers": [{ "dialogue": "Taken" }, {}] }""");
        Write("Taken.json", """{ "type": "DialogueNodeData", "texts": [{ "key": "Taken." }] }""");
        Write("White.json", """{ "type": "GameColor", "color": "#FFFFFF" }""");
        Write("Aki.json", """{ "type": "NPCData", "key": "aki", "npcName": { "key": "Aki" } }""");
        Write("Jar.json", """{ "type": "ItemData", "key": "jar", "name": { "key": "Jar" } }""");
        Write("Items.json", """{ "type": "ItemCatalog", "value": ["Jar"] }""");
        Write("Bag.json", """{ "type": "InventorySaveDataHolder", "saveFileName": "bag", "gameItems": "Items" }""");
        // The jar is looted when its dialogue ends on "Taken". The board has two messages, so it
        // takes two pages to read, and its trigger then activates "Read".
        _scene = OpenScene("""
            {
              "name": "Dialogues",
              "GameTextDataContainer": {}, "ReactiveStringDataContainer": {}, "ReactiveSpriteDataContainer": {}, "NPCReactiveDataContainer": {},
              "DialogueDataContainer": { "endDialogueData": "End", "currentDialogueData": "Current" },
              "DialogueManager": { "objectNameData": "#", "portraitData": "#", "infoDialogueScreen": "Info", "interactiveDialogueScreen": "Talk" },
              "NPCDialogueManager": {}
            },
            { "name": "Player", "DirectionDataContainer": {}, "Interactor": {} },
            {
              "name": "Aki", "at": [3, 1], "DirectionDataContainer": {}, "NPCDataContainer": { "data": "Aki" },
              "SingleDialogueSelector": { "dialogue": "Hello" }, "NPCInteractable": { "interactionColor": "White" }
            },
            {
              "name": "Jar", "SingleDialogueSelector": { "dialogue": "Take" }, "ItemLooter": { "item": "Jar", "saveData": "Bag" },
              "LootableItemFromDialogueInteractable": { "lootItemDialogueNodeTrigger": "Taken", "lastDialogueNode": "End", "interactionColor": "White", "root": "#Jar" }
            },
            {
              "name": "Board", "ObjectInteractable": { "interactionMessages": [{ "key": "one" }, { "key": "two" }], "interactionColor": "White" },
              "TriggerAfterObjectInteraction": {}, "ObjectEnabler": { "gameObject": "#Read" }
            },
            { "name": "Read", "active": false }
            """);
        // The events are static and would keep the handlers after the test. Adding them to the
        // runner ends them together with the scene's object.
        NPCDialogueManager.OnDialogueStarted.Subscribe(started => _heard.Add($"{started.Npc.Key} begins")).AddTo(Runner);
        NPCDialogueManager.OnDialogueFinished.Subscribe(finished => _heard.Add($"{finished.Npc.Key} {(finished.Canceled ? "breaks off" : "ends")}")).AddTo(Runner);
    }

    private static DialogueDataContainer Runner => Scenes.Find<DialogueDataContainer>()!;

    private static NPCDialogueManager People => NPCDialogueManager.Instance;

    private SceneObject Find(string name) => _scene.Roots.Single(root => root.Name == name);

    /// <summary>
    /// Interacts directly, so distance and the direction in which the player looks play no part.
    /// </summary>
    private void TurnTo(string name) => Find("Player").Get<Interactor>()!.Interact(Find(name).Get<IInteractable>());

    private static void ReadOn()
    {
        // The three frames let the end of a dialogue reach everybody who waits for it.
        Runner.ContinueOrEndDialogue();
        Frames(3);
    }

    [Fact]
    public void Whoever_speaks_is_known_until_the_end_even_if_nobody_waits_for_it()
    {
        TurnTo("Aki");
        Assert.Equal("aki", People.CurrentNPC!.Key);
        // Aki stands at (3, 1) and the player at (0, 0). The way across is longer than the way
        // down, so she looks left.
        Assert.Equal(Tools2D.Direction2D.Left, Find("Aki").Get<Tools2D.DirectionDataContainer>()!.CurrentDirection);

        var refused = new List<bool>();
        // Somebody else can't begin while Aki speaks: the caller gets false at once, Aki stays the
        // current person, and the notes below show no trace of the attempt.
        People.StartNPCDialogueObservable(Assets.Load<DialogueNodeData>("Taken"), new NPCData()).Subscribe(refused.Add);
        Assert.Equal([false], refused);
        Assert.Equal("aki", People.CurrentNPC!.Key);

        ReadOn();
        Assert.Null(People.CurrentNPC);
        TurnTo("Aki");
        // Breaking off the interaction is reported as canceled, unlike the dialogue before it that
        // was read to its end.
        Find("Player").Get<Interactor>()!.StopCurrentInteraction();
        Frames(3);
        Assert.Equal(["aki begins", "aki ends", "aki begins", "aki breaks off"], _heard);
    }

    [Fact]
    public void Who_is_broken_off_stays_so_when_somebody_else_speaks_at_once()
    {
        var rin = new NPCData();
        // Starts a new dialogue from within the notice that "Hello" is over, before the end of
        // Aki's dialogue has been reported. The node may be null as long as nothing has ended.
        Assets.Load<ReactiveDialogueNodeDataHolder>("End").Property
            .Where(static node => node?.Name == "Hello")
            .Subscribe(_ => People.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Taken"), rin));
        var over = new List<bool>();
        People.StartNPCDialogueObservable(Assets.Load<DialogueNodeData>("Hello"), Assets.Load<NPCData>("Aki")).Subscribe(over.Add);
        People.StopDialogue();
        Frames(3);
        // Rin begins before Aki's end is told, yet the end still names Aki and still counts as
        // broken off. It must not be taken from the current person, who is already Rin.
        Assert.Equal(["aki begins", " begins", "aki breaks off"], _heard);
        Assert.Equal([false], over);
        Assert.Same(rin, People.CurrentNPC);
    }

    [Fact]
    public void A_thing_is_taken_when_its_dialogue_ends_on_the_right_node()
    {
        var bag = Assets.Load<Inventory.InventorySaveDataHolder>("Bag");
        TurnTo("Jar");
        // Declines: the dialogue ends on "Take" and not on "Taken", so the jar stays.
        Runner.AnswerDialogue(Assets.Load<DialogueNodeData>("Take").GetAnswers()[1], DialogueAnswerStatus.Default, goToNextDialogue: true);
        Frames(3);
        Assert.Equal((true, 0), (Find("Jar").ActiveSelf, bag.NItems));

        // Somebody else says the same about another jar.
        People.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Taken"), new NPCData());
        // Ends on the right node, but the jar did not start this dialogue, so nothing may be
        // taken.
        ReadOn();
        Assert.Equal((true, 0), (Find("Jar").ActiveSelf, bag.NItems));

        TurnTo("Jar");
        // Goes from the question to "Taken". Reaching that node is not enough, and the jar comes
        // into the bag when the next ReadOn closes the dialogue.
        ReadOn();
        Assert.Equal(0, bag.NItems);
        ReadOn();
        Assert.Equal((false, 1), (Find("Jar").ActiveSelf, bag.NItems));
    }

    [Fact]
    public void Only_a_text_that_was_read_counts()
    {
        TurnTo("Aki");
        // Aki is still speaking, so the board is not read, and closing her text must not count for
        // it either.
        TurnTo("Board");
        Frames(3);
        Assert.False(Find("Read").ActiveSelf);
        ReadOn();

        TurnTo("Board");
        // Turns from the first message to the second. The trigger waits until that one is closed
        // too.
        ReadOn();
        Assert.False(Find("Read").ActiveSelf);
        ReadOn();
        Assert.True(Find("Read").ActiveSelf);
    }
}
