/*
 * Plays the game from test code by looking at what is open and sending the matching input.
 * PlayUntil drives it: while a condition fails, it lets TakeTurn act on the running tutorial, a
 * puzzle, the top screen or the scene, and lets game time pass when there is nothing to do. Visit
 * builds on that loop and stores the wanted dialogue ends and the gift, which Talk and
 * ChooseAnswer read in later turns. TakeUp has to come before the first turn, because the device
 * name and the Hands object decide how input is sent.
 */
using System.Globalization;
using ActionSequence;
using Dialogue;
using Dialogue.Views;
using InputSystemTools;
using Inventory;
using RPG2D;
using SceneTools;
using Tests.GameFlowTests;
using TextTools;
using Tools;
using Tutorial;
using UIFlow;

namespace Tests.JourneyTests;

/// <summary>Somebody who plays with one device and does only what the screen offers: reads, answers, learns, and walks on.</summary>
public abstract partial class Newcomer : TitleTest
{
    /// <summary>The longest time, in seconds, that the game may go without asking for input.</summary>
    private const double Patience = 40;

    /// <summary>
    /// Stops loops that Patience cannot: a turn that acts resets the waiting time, so pressing the
    /// same button for ever would never count as waiting.
    /// </summary>
    private const int MostTurns = 1000;

    /// <summary>
    /// Compared with "mouse" and "keyboard"; any other name is played as a gamepad.
    /// </summary>
    private string _device = "";
    private Hands _hands = null!;
    /// <summary>
    /// Seconds waited since the last turn that did something. Watch adds to it, PlayUntil resets it
    /// and compares it with Patience.
    /// </summary>
    private double _watched;
    private string _errand = "";
    /// <summary>The nodes at which the running dialogue should end.</summary>
    private string[] _ends = [];
    /// <summary>
    /// Name of the item still to be handed over, or null. Give clears it, and Talk then goes back
    /// to answering.
    /// </summary>
    private string? _gift;
    private int _pictures;

    /// <summary>
    /// The player is tested first because the later operands use it; a scene without one gives
    /// false instead of an exception.
    /// </summary>
    protected static bool CanWalk => Scenes.FindTagged("Player") is { } player && Stack.IsEmpty() && TutorialManager.Instance.CurrentTutorial.Value == null
        && Mover.Get<PlayerMovementController>()!.IsElligibleForInput() && player.Get<InteractionController>()!.CanInteract();

    protected static SceneObject Player => Scenes.FindTagged("Player")!;

    /// <summary>
    /// PlayUntil builds its messages on every pass, even when the checks hold, so this has to work
    /// without an open dialogue too; hence the conditional access to the text view.
    /// </summary>
    private string Situation =>
        $"the errand {_errand} and \"{string.Join(' ', Stack.Stack.Select(static screen => screen.Name))}\" open in {Scenes.Active.Name}, on the page \"{Scenes.Find<DialogueTextView>()?.Get<Label>()!.Text}\"";

    /// <summary>
    /// Empty when no screen is open, which TakeTurn relies on to recognise a minigame.
    /// </summary>
    private static string TopScreen => Stack.GetLast()?.Name ?? "";

    /// <summary>
    /// Throws when the current map lacks the spot, so the right scene has to be loaded first.
    /// </summary>
    protected static MapObject Spot(string spot) => Scenes.Find<SceneMap>()!.Map.Objects.First(place => place.ToString() == spot);

    protected void TakeUp(string device) => (_device, _hands) = (device, HandsWith(device));

    protected void Press(Button button) => _hands.Press(button);

    /// <summary>Does what the game asks for until something is reached.</summary>
    protected void PlayUntil(Func<bool> isReached, string what)
    {
        var turns = 0;
        for (_watched = 0; !isReached();)
        {
            if (_remains != null)
                throw new KilledException();
            Assert.True(turns++ < MostTurns, $"Going round in circles on the way to {what}, with {Situation}.");
            // Checked on each pass, so that a logged fault is reported together with the situation
            // it arose in.
            Assert.True(LoggedFaults.Count == 0, $"With {Situation}: {LoggedFaults.FirstOrDefault()}");
            // An idle turn costs this wait on top of its own. Talk with nothing to do waits 0.1,
            // then 0.25 follows, so 0.35 seconds a pass reach the limit of 40 after 115 passes.
            if (TakeTurn())
                _watched = 0;
            else
                Watch(0.25);
            Assert.True(_watched < Patience, $"Waiting for {what}, with {Situation}.");
        }
    }

    /// <summary>Waits until the scene has the spot, and visits it with the first answers; perhaps with an item to give.</summary>
    protected void Visit(string spot, string? gift = null)
    {
        // HasTime goes first: the map is only looked up once the player can walk and no scene is
        // loading.
        PlayUntil(() => HasTime() && Scenes.Find<SceneMap>()!.Map.Objects.Any(place => place.ToString() == spot), $"the way to {spot}");
        Visit(new Lead(Here, spot, []), gift);
    }

    /// <summary>Walks to a spot of this map and interacts with it, or goes through the door.</summary>
    private void Visit(Lead lead, string? gift = null)
    {
        (_ends, _gift) = (lead.Ends, gift);
        // Kept in a variable because a door may change the scene, after which the spot could not
        // be looked up again for the message below.
        var place = Spot(lead.Spot!);
        // A mark is reached within 1.2 of its position: one step above it (distance 1) is enough,
        // one step diagonally (about 1.41) is not.
        if (place.Kind == "door")
            Leave(place);
        else if (place.Kind == "mark")
            Approach(place.Position, () => Vector2.Distance(Player.Transform.Position, place.Position) < 1.2f, place.ToString());
        else
            Meet(place);
        PlayUntil(HasTime, $"the end of {place}");
        TakePicture("after");
    }

    private void TakePicture(string name)
    {
        // The number rises only when a picture is really saved, so the names sort in playing
        // order, for example journey/003_harbour_pier_after.
        if (Environment.GetEnvironmentVariable("JOURNEY_PICTURES") != null)
            SavePicture($"journey/{++_pictures:000}_{Here}_{name}");
    }

    /// <summary>True when the player is free to act, and still is a moment later.</summary>
    protected static bool HasTime()
    {
        static bool IsFree() => CanWalk && !SceneLoader.Instance.IsBusy;
        // A dialogue or sequence may start just after the player seems free, so the state is
        // tested again after 0.75 seconds. That time passes in the game but is not added to
        // _watched.
        if (IsFree())
            Seconds(0.75);
        return IsFree();
    }

    /// <summary>
    /// Returns false, so that a caller can wait and report "nothing done" in one statement.
    /// </summary>
    private bool Watch(double seconds)
    {
        _watched += seconds;
        // Steps of 0.25 add up exactly in binary, so the remainder is zero at 2, 4, 6 seconds and
        // a long sequence gives one picture every two seconds.
        if (ActionSequenceEvents.Instance.ShouldHideUI && _watched % 2 == 0)
            TakePicture("sequence");
        Seconds(seconds);
        return false;
    }

    /// <summary>
    /// Returns true when something was done. The order matters: a tutorial step wins over the
    /// puzzle, and both win over whatever screen is on top.
    /// </summary>
    private bool TakeTurn()
    {
        // Matches only while the toggle is off, so it is switched on once and not back again.
        if (_device == "mouse" && TutorialManager.Instance.IsTutorialRunning && Scenes.Find<Tools2D.ClickToMoveOptionToggle>()?.Get<Toggle>() is { IsOn: false })
            return Turn(static () => ClickOn("Switch"));
        // A step with any other button key is treated as text to be read on.
        if (TutorialManager.Instance is { CurrentTutorialStep.Value: { } step })
            return Turn(step.ButtonKey switch { "interact" => Interact, "book" => () => Press((Button)Widget("Book")), "search" => LookUpWater, _ => GoOn });

        // During loading this yields false, and PlayUntil waits instead of pressing a choice.
        if (Scenes.Find<KanjiPuzzleCourse>() is { } puzzle)
            return !SceneLoader.Instance.IsBusy && Turn(() => MatchPicture(puzzle));

        switch (TopScreen)
        {
            case "Lesson":
                return Learn();
            case "Book":
                return Turn(() => Press((Button)Widget("Close")));
            case "Item" or "Calligraphy":
                return Turn(() => Press((Button)Widget("Done")));
            case "Battle" or "BattleResult":
                return Fight();
            case "Dialogue" or "Information" or "Keyboard" or "Bag":
                return Talk();
            // The click that turns a page has hit a word.
            case "Tooltip":
                return Turn(() => Click(20, 360));
            case "Wardrobe":
                // Turn returns true, so the operator merely chains two presses into one turn:
                // choose at random, then confirm.
                return Turn(() => Press((Button)Widget("Random"))) && Turn(() => Press((Button)Widget("Done")));
            case "RestPopup":
                return Turn(() => Press((Button)Widget("Cancel")));
            case "StampBook" or "Credits":
                TakePicture(TopScreen);
                // Pages forward while a Next widget exists; on the last page Done closes the
                // screen.
                return Turn(() => Press((Button)(Scenes.FindAll<Selectable>().Find(static widget => widget.Object.Name == "Next") ?? Widget("Done"))));
            case "" when Scenes.Find<Minigames.MinigameInitializer>() != null:
                return PlayMinigame();
            default:
                // The introduction has its own handling; elsewhere GoOn runs only in the cut
                // scene, and any other scene gives false and is waited out.
                return Scenes.Find<IntroductionDataContainer>() != null ? Introduce() : Scenes.Active.Name == "CutScene" && Turn(GoOn);
        }
    }

    private void MatchPicture(KanjiPuzzleCourse puzzle)
    {
        TakePicture("puzzle");
        // A choice is right when the position of its text among the choices of its own question is
        // the correct one. If no such choice is on screen, the first button beside the puzzle is
        // pressed.
        var right = Scenes.FindAll<TextQuestionAnswerer>().Find(static choice =>
            choice.GetAbove<TestQuestionDataContainer>()!.Value!.Answer is MultipleChoiceAnswer answer
            && answer.IsCorrect(answer.Choices.ToList().IndexOf(choice.Get<ReactiveStringDataContainer>()!.Value!)));
        Press(right?.Get<Button>() ?? puzzle.Object.Parent!.GetBelow<Button>()!);
    }

    private bool Introduce()
    {
        if (Scenes.FindAll<IntroductionPlayerNameButton>() is { Count: > 0 } names)
            return Turn(() => Press(names[0].Button));

        // Without a Confirm button there is only text to move past.
        var done = Scenes.FindAll<Button>().Find(static button => button.Object.Name == "Confirm");
        return Turn(done == null ? GoOn : () => Press(done));
    }

    private static bool Turn(Action action)
    {
        action();
        // Gives the game time to react, so that the next turn sees the new state and does not
        // repeat the press.
        Seconds(0.5);
        return true;
    }

    /// <summary>
    /// The first branch that fits wins: gift, answers, payment, word order, typing, next page. With
    /// none of them, the text is still running and the turn only waits.
    /// </summary>
    private bool Talk()
    {
        // Giving takes two turns: FindGiving first returns the button that opens the bag, and once
        // the bag is on top, its Give button.
        if (_gift != null && FindGiving() is { } giving)
        {
            if (TopScreen == "Bag")
                Give(giving);
            else if (_device == "mouse")
                Press(giving);
            else if (_device == "keyboard")
                Tap(Key.B);
            else
                Tap(Input.Gamepad!.West);
        }
        else if (Scenes.FindAll<DialogueAnswerButton>() is { Count: > 0 } answers)
            Press(ChooseAnswer(answers).Button);
        else if (Scenes.Find<MoneyToPayInDialogueDataContainer>() is { } purse)
            Pay(purse);
        else if (Scenes.Find<PutSentenceInCorrectOrderContinueButton>() is { } ordered)
            Press(ordered.Button);
        else if (Scenes.Find<DialoguePutSentenceInOrderAnswerView>() is { } order && order.GetAllBelow<AnswerByBlockElementDataContainer>().Count > 0)
            _hands.PutInOrder();
        else if (Scenes.Find<VirtualKeyboard>() != null)
            _hands.Write(Scenes.Find<DialogueDataContainer>()!.CurrentDialogue.Value!.GetAnswers()[0].GetGameText());
        else if (Scenes.Find<ContinueDialogueButton>() != null || Scenes.Find<DialogueNextStepIndicatorView>()?.GetBelow<TextTyper>() is { IsLastPage: false })
            GoOn();
        else
            return Watch(0.1);

        Seconds(0.3);
        return true;
    }

    /// <summary>The bag, and then what lies in it.</summary>
    private static Button? FindGiving() => Scenes.FindAll<Button>()
        .Find(static button => button.IsInteractable && button.Object.Path().EndsWith(TopScreen == "Bag" ? "/Give" : "Giving/Offer/Bag", StringComparison.Ordinal));

    private void Give(Button give)
    {
        // The row is recognised by the item's sprite, and only images inside an inventory row
        // count. The item must be selected before Give is pressed.
        var picture = Assets.Load<ItemData>("Story/Items/" + _gift).Sprite;
        Press(Scenes.FindAll<Image>().First(image => image.Sprite == picture && image.GetAbove<InventoryListRowElementDataSetter>() != null).GetAbove<Button>()!);
        Seconds(0.3);
        _gift = null;
        Press(give);
    }

    /// <summary>The answer with the fewest steps to the wanted end; otherwise the correct one, or the first.</summary>
    private DialogueAnswerButton ChooseAnswer(List<DialogueAnswerButton> answers) => answers.MinBy(button =>
    {
        var answer = button.GetAbove<DialogueAnswerDataContainer>()!.Value!;
        // Turns a node id into the guide's notation: Story/Nodes/guard/pot becomes guard.pot. An
        // answer without a next node counts as "end".
        var next = answer.GetNextDialogue(answer.Status)?.Id["Story/Nodes/".Length..].Replace('/', '.');
        // Tuples compare from the left and false sorts before true: fewer steps win, then the
        // correct answer, then the earlier one. If no answer leads to a wanted end, all tie at
        // int.MaxValue and correctness decides.
        return (Guide.CountSteps(next ?? "end", _ends) ?? int.MaxValue, answer.Status != DialogueAnswerStatus.Correct);
    })!;

    private void Pay(MoneyToPayInDialogueDataContainer purse)
    {
        var sum = int.Parse(Scenes.Find<DialogueDataContainer>()!.CurrentDialogue.Value!.GetAnswers()[0].GetGameText(), CultureInfo.InvariantCulture);
        // Pays with the largest coins first: 270 with coins of 100, 50 and 10 becomes 100, 100,
        // 50, 10, 10. Coin values must be above zero, or the inner loop would not end.
        foreach (var coin in purse.GetAllBelow<DialogueMoneyElementDataContainer>().OrderByDescending(static coin => coin.Value))
            for (; sum >= coin.Value; sum -= coin.Value)
                Press(coin.GetBelow<AddMoneyToDialogueButton>()!.Button);
        Press(purse.GetBelow<ConfirmMoneyToPayInDialogueButton>()!.Button);
    }

    private void LookUpWater()
    {
        var field = Scenes.Find<TutorialWordSearch>()!.Get<TextField>()!;
        if (_device == "keyboard")
            foreach (var letter in "mizu")
                Type($"{letter}");
        else
            field.Text = "mizu";
        // Leaves time for the search to react; the field must still hold the plain letters
        // afterwards.
        Seconds(2);
        Assert.Equal("mizu", field.Text);
    }

    private void GoOn()
    {
        // On the mark in the corner: a click in the text may hit a word and open its tooltip.
        if (_device == "mouse" && Scenes.Active.Name == "CutScene")
            Click(1124, 540);
        else if (_device == "mouse")
            Click(1214, 44);
        else if (_device == "keyboard")
            Tap(Key.Enter);
        else
            Tap(Input.Gamepad!.South);
    }

    private bool Learn()
    {
        var lesson = LessonManager.Instance.Get<LessonDataContainer>()!;
        var state = lesson.CurrentLessonState.Value;
        // On a page the continue button goes first. The exit button is pressed only when its scale
        // differs from 1; until then, and between exercises, the lesson is waited for.
        if (state.IsLessonPage() && Scenes.Find<LessonContinueButton>() is { } next)
            Press(next.Button);
        else if (state.IsLessonPage() && Scenes.Find<LessonExitButtonScaleAnimator>() is { Rect.LocalScale.X: not 1 } exit)
            Press(exit.GetAbove<Button>()!);
        else if (state.IsLessonPage() || lesson.CurrentExercice.Value is not { } exercice || exercice.IsFinished())
            return Watch(0.25);
        else
            Solve(exercice);

        Seconds(0.8);
        return true;
    }

    private void Solve(Exercice exercice)
    {
        // An exercise of another kind gets no input, yet Learn reports a turn, so MostTurns would
        // end the attempt.
        switch (exercice)
        {
            case FlashCardAssociationExercice cards:
                foreach (var word in Scenes.FindAll<AssociationExerciceWordAssociableElement>())
                {
                    Press(word.Get<Button>()!);
                    Press(Scenes.FindAll<AssociationExerciceFlashCardAssociableElement>().First(card => cards.GetFlashCard(card.FlashCardIndex).Entry == word.Word).Get<Button>()!);
                    Frames(3);
                }

                break;
            case PutSentenceInCorrectOrderExercice:
                _hands.PutInOrder();
                Seconds(0.5);
                Press(Scenes.Find<PutSentenceInCorrectOrderContinueButton>()!.Button);
                break;
            case TextAnswerBasedExercice text:
                _hands.Write(text.GetCorrectAnswer());
                break;
        }
    }

    private bool Fight()
    {
        // Handled before the battle data is looked up, as that lookup expects a running battle.
        if (TopScreen == "BattleResult")
            return End();

        var battle = Scenes.Find<BattleDataContainer>()!;
        // A question that is already answered falls through to the continue button or to waiting,
        // so it is not answered twice.
        if (battle.BattleStateProp.Value == BattleState.Introduction)
            Press(Scenes.Find<StartBattleTestButton>()!.Button);
        else if (battle.BattleStateProp.Value == BattleState.Test && Scenes.Find<TestDataContainer>()!.CurrentQuestion.Value is { IsAlreadyAnswered: false } question)
            _hands.Answer(question);
        else if (Scenes.Find<PutSentenceInCorrectOrderContinueButton>() is { } ordered)
            Press(ordered.Button);
        else
            return Watch(0.25);

        Seconds(0.5);
        return true;

        bool End()
        {
            Press(Scenes.FindAll<CloseScreenButton>().Last().Button);
            Seconds(0.5);
            return true;
        }
    }
}
