using Dialogue;
using Dialogue.Views;
using InputSystemTools;
using RPG2D;
using RPG2D.Views;
using Tests.GameFlowTests;
using Tools2D;
using Tutorial;
using UIFlow;
using UITools;

namespace Tests.JourneyTests;

/// <summary>Somebody who plays with one device and does only what the screen offers: reads, answers, learns, and walks on.</summary>
public abstract class Newcomer : TitleTest
{
    /// <summary>Seconds for which a player watches without being asked for anything.</summary>
    private const double Patience = 40;

    private const int MostTurns = 400;

    private string _device = "";
    private Hands _hands = null!;
    private readonly HashSet<Key> _held = [];
    private double _watched;
    private string _plan = "";

    protected static bool CanWalk => Scenes.FindTagged("Player") is { } player && Stack.IsEmpty() && TutorialManager.Instance.CurrentTutorial.Value == null
        && player.Get<PlayerMovementController>()!.IsElligibleForInput() && player.Get<InteractionController>()!.CanInteract();

    private static SceneObject Player => Scenes.FindTagged("Player")!;

    private static string Situation =>
        $"\"{string.Join(' ', Stack.Stack.Select(static screen => screen.Name))}\" open in {Scenes.Active.Name}, on the page \"{Scenes.Find<DialogueTextView>()?.Get<Label>()!.Text}\"";

    private static string TopScreen => Stack.GetLast()?.Name ?? "";

    protected void TakeUp(string device) => (_device, _hands) = (device, HandsWith(device));

    protected void Press(Button button) => _hands.Press(button);

    /// <summary>Does what the game asks for until something is reached.</summary>
    protected void PlayUntil(Func<bool> isReached, string what)
    {
        var turns = 0;
        for (_watched = 0; !isReached();)
        {
            Assert.True(turns++ < MostTurns, $"Going round in circles on the way to {what}, with {Situation}.");
            if (TakeTurn())
                _watched = 0;
            else
                Watch(0.25);
            Assert.True(_watched < Patience, $"Waiting for {what}, with {Situation}.");
        }
    }

    /// <summary>Walks to a spot of the map and turns to who or what is there, or goes through the door.</summary>
    /// <param name="plan">Which answer to give there where several lead on, from 1, or "give" for what is in the bag.</param>
    protected void Visit(string spot, string plan = "1")
    {
        _plan = plan;
        MapObject? place = null;
        PlayUntil(() => CanWalk && (place = Scenes.Find<SceneMap>()!.Map.Objects.SingleOrDefault(place => place.ToString() == spot)) != null, $"the way to {spot}");
        if (place!.Kind == "door")
            Leave(place);
        else
            Meet(place);
        PlayUntil(HasTime, $"the end of {spot}");
    }

    /// <summary>True when nothing claims the player, not even a moment later.</summary>
    private static bool HasTime()
    {
        if (CanWalk)
            Seconds(0.5);
        return CanWalk;
    }

    private bool Watch(double seconds)
    {
        _watched += seconds;
        Seconds(seconds);
        return false;
    }

    private bool TakeTurn()
    {
        if (TutorialManager.Instance is { CurrentTutorialStep.Value: { } step })
            return Turn(step.ButtonKey == "interact" ? Interact : GoOn);

        switch (TopScreen)
        {
            case "Lesson":
                return Learn();
            case "Battle" or "BattleResult":
                return Fight();
            case "Dialogue" or "Information" or "Keyboard" or "Bag":
                return Talk();
            default:
                return Scenes.Find<IntroductionDataContainer>() != null ? Introduce() : Scenes.Active.Name == "CutScene" && Turn(GoOn);
        }
    }

    private bool Introduce()
    {
        if (Scenes.FindAll<IntroductionPlayerNameButton>() is { Count: > 0 } names)
            return Turn(() => Press(names[0].Button));

        var done = Scenes.FindAll<Button>().Find(static button => button.GetBelow<Label>()?.Text == "That is me");
        return Turn(done == null ? GoOn : () => Press(done));
    }

    private static bool Turn(Action action)
    {
        action();
        Seconds(0.5);
        return true;
    }

    // --- Talking

    private bool Talk()
    {
        if (_plan == "give" && FindGiving() is { } giving)
        {
            _plan = TopScreen == "Bag" ? "1" : _plan;
            Press(giving);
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
        else if (Scenes.Find<ContinueDialogueButton>() != null)
            GoOn();
        else
            return Watch(0.1);

        Seconds(0.3);
        return true;
    }

    /// <summary>The bag, and then what lies in it.</summary>
    private static Button? FindGiving() => Scenes.FindAll<Button>()
        .Find(static button => button.IsInteractable && button.Object.Path().EndsWith(TopScreen == "Bag" ? "/Give" : "Giving/Bag"));

    private DialogueAnswerButton ChooseAnswer(List<DialogueAnswerButton> answers)
    {
        var right = answers.Find(static answer => answer.GetAbove<DialogueAnswerDataContainer>()!.Value!.Status == DialogueAnswerStatus.Correct);
        return right ?? answers[Math.Min(int.Parse(_plan), answers.Count) - 1];
    }

    private void Pay(MoneyToPayInDialogueDataContainer purse)
    {
        var sum = int.Parse(Scenes.Find<DialogueDataContainer>()!.CurrentDialogue.Value!.GetAnswers()[0].GetGameText());
        foreach (var coin in purse.GetAllBelow<DialogueMoneyElementDataContainer>().OrderByDescending(static coin => coin.Value))
            for (; sum >= coin.Value; sum -= coin.Value)
                Press(coin.GetBelow<AddMoneyToDialogueButton>()!.Button);
        Press(purse.GetBelow<ConfirmMoneyToPayInDialogueButton>()!.Button);
    }

    private void GoOn()
    {
        if (_device == "mouse")
            Click(640, 140);
        else if (_device == "keyboard")
            Tap(Key.Enter);
        else
            Tap(Input.Gamepad!.South);
    }

    // --- Learning

    private bool Learn()
    {
        var lesson = LessonManager.Instance.Get<LessonDataContainer>()!;
        var state = lesson.CurrentLessonState.Value;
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

    // --- Fighting

    private bool Fight()
    {
        if (TopScreen == "BattleResult")
            return End();

        var battle = Scenes.Find<BattleDataContainer>()!;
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

    // --- Walking

    private void Meet(MapObject place)
    {
        var interactor = Player.Get<Interactor>()!;
        var middle = place.Area.Width > 0 ? place.Area.Center : place.Position + new Vector2(0, 0.75f);
        bool IsMeant(IInteractable? target) => target is Component something && IsPartOf(something.Object, place.Name);
        // The mouse chooses by itself among what is in reach.
        bool IsInReach() => IsMeant(interactor.Target.Value) || (_device == "mouse" && Scenes.FindAll<IInteractable>().Exists(thing => IsMeant(thing) && interactor.IsPartOfTargetCandidate(thing)));
        for (var tries = 0; !IsInReach(); tries++)
        {
            Assert.True(tries < 5, $"\"{place}\" is out of reach at {Player.Transform.Position}, beside \"{(interactor.Target.Value as Component)?.Object.Path()}\".");
            Walk(_device == "mouse" ? middle : place.Position, IsInReach);
            for (var frames = 0; frames < 10 && !IsInReach() && CanWalk; frames++)
                Steer(place.Position - Player.Transform.Position);
            Stand();
            PlayUntil(HasTime, $"the way to {place}");
        }

        if (_device == "mouse")
            ClickAt(middle);
        else
            Interact();
        Seconds(0.5);
    }

    private static bool IsPartOf(SceneObject thing, string name) => thing.Name == name || (thing.Parent is { } parent && IsPartOf(parent, name));

    /// <summary>Turns to whoever or whatever is in reach.</summary>
    private void Interact()
    {
        if (_device == "mouse")
            Press(Scenes.Find<InteractionButton>()!.Button);
        else if (_device == "keyboard")
            Tap(Key.E);
        else
            Tap(Input.Gamepad!.South);
    }

    private void Leave(MapObject door)
    {
        var (scene, way) = (Scenes.Active, door.Facing().ToVector2());
        bool HasLeft() => Scenes.Active != scene || !CanWalk;
        Walk(door.Position - way * 0.75f, HasLeft);
        Walk(door.Position, HasLeft);
        for (var frames = 0; frames < 60 && !HasLeft(); frames++)
            Steer(way);
        Stand();
        Assert.True(HasLeft(), $"\"{door}\" leads nowhere from {Player.Transform.Position}.");
    }

    private void Walk(Vector2 goal, Func<bool> isThere)
    {
        if (isThere())
            return;

        var way = FindWay(Player.Transform.Position, goal);
        for (var i = 0; i < way.Count && !isThere() && CanWalk; i++)
            if (_device != "mouse")
                for (var frames = 0; frames < 60 && !isThere() && CanWalk && Vector2.Distance(Player.Transform.Position, way[i]) > 0.1f; frames++)
                    Steer(way[i] - Player.Transform.Position);
            else if (i % 12 == 11 || i == way.Count - 1)
            {
                ClickAt(i == way.Count - 1 ? goal : way[i]);
                for (var frames = 0; frames < 300 && !isThere() && CanWalk && Player.Get<ClickToMoveController>()!.IsMoving; frames++)
                    Frames();
            }

        Stand();
    }

    private void Stand()
    {
        Steer(Vector2.Zero);
        Seconds(0.1);
    }

    /// <summary>Holds what leads there: arrow keys or the stick. The mouse does it by clicks.</summary>
    private void Steer(Vector2 way)
    {
        if (_device == "gamepad")
        {
            Input.Feed(InputEvent.Move(Input.Gamepad!.LeftStick, way.Length() > 0.05f ? Vector2.Normalize(way) : Vector2.Zero));
            Frames();
            return;
        }

        if (_device == "mouse" && way != Vector2.Zero)
            ClickAt(Player.Transform.Position + Vector2.Normalize(way) * 0.5f);

        foreach (var (key, isHeld) in ((Key, bool)[])[(Key.Right, way.X > 0.05f), (Key.Left, way.X < -0.05f), (Key.Up, way.Y > 0.05f), (Key.Down, way.Y < -0.05f)])
            if (isHeld && _device == "keyboard" && _held.Add(key))
                Input.Feed(InputEvent.Press(Input.Keyboard[key]));
            else if (!isHeld && _held.Remove(key))
                Input.Feed(InputEvent.Release(Input.Keyboard[key]));
        Frames();
    }

    private static void ClickAt(Vector2 place)
    {
        var seen = Camera.Main!.ToScreen(place);
        Click(seen.X, seen.Y);
    }

    /// <summary>The way over free ground to the place that is nearest to the goal.</summary>
    private static List<Vector2> FindWay(Vector2 start, Vector2 goal)
    {
        const float Cell = 0.25f;
        var (mask, found) = (Player.Get<Body>()!.Meets, new List<Collider>());
        var (from, open, best) = (new Dictionary<Point, Point> { [Point.Zero] = Point.Zero }, new Queue<Point>([Point.Zero]), Point.Zero);
        while (open.TryDequeue(out var cell))
        {
            if (Vector2.Distance(PlaceOf(cell), goal) < Vector2.Distance(PlaceOf(best), goal) - 0.01f)
                best = cell;
            foreach (var next in (Point[])[cell + new Point(1, 0), cell - new Point(1, 0), cell + new Point(0, 1), cell - new Point(0, 1)])
                if (!from.ContainsKey(next) && IsFree(PlaceOf(next)))
                {
                    from[next] = cell;
                    open.Enqueue(next);
                }
        }

        var way = new List<Vector2>();
        for (; best != Point.Zero; best = from[best])
            way.Add(PlaceOf(best));
        way.Reverse();
        return way;

        Vector2 PlaceOf(Point cell) => start + cell.ToVector2() * Cell;

        bool IsFree(Vector2 place)
        {
            // Whoever stands close to something still gets away from it.
            PhysicsWorld.FindInCircle(place + new Vector2(0, 0.1875f), Vector2.Distance(place, start) < 0.6f ? 0.2f : 0.3f, mask, found);
            return found.TrueForAll(static collider => collider.IsTrigger || collider.Object.Tag == "Player");
        }
    }
}
