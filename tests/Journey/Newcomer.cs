using System.Globalization;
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
public abstract partial class Newcomer : TitleTest
{
    /// <summary>Seconds for which a player watches without being asked for anything.</summary>
    private const double Patience = 40;

    private const int MostTurns = 400;

    private string _device = "";
    private Hands _hands = null!;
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
        if (_device == "mouse" && TutorialManager.Instance.IsTutorialRunning && Scenes.Find<Tools2D.ClickToMoveOptionToggle>()?.Get<Toggle>() is { IsOn: false })
            return Turn(static () => ClickOn("Switch"));
        if (TutorialManager.Instance is { CurrentTutorialStep.Value: { } step })
            return Turn(step.ButtonKey == "interact" ? Interact : GoOn);

        switch (TopScreen)
        {
            case "Lesson":
                return Learn();
            case "Item":
                return Turn(() => Press((Button)Widget("Done")));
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

        var done = Scenes.FindAll<Button>().Find(static button => button.Object.Name == "Confirm");
        return Turn(done == null ? GoOn : () => Press(done));
    }

    private static bool Turn(Action action)
    {
        action();
        Seconds(0.5);
        return true;
    }

    private bool Talk()
    {
        if (_plan == "give" && FindGiving() is { } giving)
        {
            if (TopScreen == "Bag")
                _plan = "1";
            if (TopScreen == "Bag" || _device == "mouse")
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
        else if (Scenes.Find<ContinueDialogueButton>() != null)
            GoOn();
        else
            return Watch(0.1);

        Seconds(0.3);
        return true;
    }

    /// <summary>The bag, and then what lies in it.</summary>
    private static Button? FindGiving() => Scenes.FindAll<Button>()
        .Find(static button => button.IsInteractable && button.Object.Path().EndsWith(TopScreen == "Bag" ? "/Give" : "Giving/Offer/Bag", StringComparison.Ordinal));

    private DialogueAnswerButton ChooseAnswer(List<DialogueAnswerButton> answers)
    {
        var right = answers.Find(static answer => answer.GetAbove<DialogueAnswerDataContainer>()!.Value!.Status == DialogueAnswerStatus.Correct);
        return right ?? answers[Math.Min(int.Parse(_plan, CultureInfo.InvariantCulture), answers.Count) - 1];
    }

    private void Pay(MoneyToPayInDialogueDataContainer purse)
    {
        var sum = int.Parse(Scenes.Find<DialogueDataContainer>()!.CurrentDialogue.Value!.GetAnswers()[0].GetGameText(), CultureInfo.InvariantCulture);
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
}
