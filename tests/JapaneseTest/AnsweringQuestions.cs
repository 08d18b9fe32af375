using InputSystemTools;
using Japanese;
using Tools;
using UITools;

namespace Tests.JapaneseTestTests;

/// <summary>The player answers one question of each kind, with whatever is at hand.</summary>
public sealed class AnsweringQuestions : GameTest
{
    private readonly TestDataContainer _test;

    public AnsweringQuestions()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Test");
        Seconds(0.5);
        _test = Scenes.Find<TestDataContainer>()!;
    }

    private TestQuestion Question => _test.CurrentQuestion.Value!;

    private static TestAnswerAudioPlayer Voice => Scenes.Find<TestAnswerAudioPlayer>()!;

    private static AudioSource Effects => Scenes.Find<TestAnswerSoundEffectHandler>()!.Get<AudioSource>()!;

    private static AnswerByBlocksDataContainer Sentence => Scenes.Find<AnswerByBlocksDataContainer>()!;

    [Theory]
    [InlineData("mouse", true)]
    [InlineData("mouse", false)]
    [InlineData("keyboard", true)]
    [InlineData("keyboard", false)]
    [InlineData("gamepad", true)]
    [InlineData("gamepad", false)]
    public void Every_kind_is_answered(string device, bool isRight)
    {
        Player player = device switch { "mouse" => new MousePlayer(), "keyboard" => new KeyboardPlayer(), _ => new GamepadPlayer() };
        for (var i = 1; i <= 19; i++)
        {
            var (question, about) = (Question, $"{Question.GetType().Name} by {device}");
            Answer(question, player, isRight);
            Assert.True(question.IsAlreadyAnswered, about);
            Assert.Equal((isRight, true), (_test.LastAnswer.Value!.IsCorrect, _test.LastAnswer.Value.DisplayResult));

            Assert.True(Effects.IsPlaying, about);
            Seconds(0.25);
            Assert.True(question.Answer is ISentenceAnswer || Voice.IsPlayingAudio, about);
            player.GoOn();
            for (var frames = 0; frames < 40 && Question == question && _test.IsTestRunning; frames++)
                Frames();
            Assert.True(i == 19 ? !_test.IsTestRunning : Question != question, about);
            Assert.True(i == 19 || Question.Statement is not IAudio || Voice.IsPlayingAudio, $"{Question.GetType().Name} after {about}");
            Seconds(0.2);
        }
    }

    private void Answer(TestQuestion question, Player player, bool isRight)
    {
        switch (question.Answer)
        {
            case MultipleChoiceAnswer:
                player.Choose(Scenes.FindAll<QuestionMultipleAnswerButton>().First(choice => choice.HasCorrectAnswer == isRight));
                break;
            case OpenQuestionAnswer answer:
                player.Write(isRight ? answer.GetFirstAnswer() : Misspell(answer.GetFirstAnswer()));
                break;
            default:
                PutInOrder(player, isRight);
                break;
        }
    }

    private static string Misspell(string answer)
    {
        var other = Scenes.Find<VirtualKeyboard>()!.GetKeys().OfType<KeyboardCharKey>().First(key => key.Value.IsHiragana() && key.Value != answer[^1]);
        return answer[..^1] + other.Value;
    }

    private static void PutInOrder(Player player, bool isRight)
    {
        var free = Sentence.BlocksInResult.Where(static place => place.Value < 0).Select(static place => place.Key).Order().ToList();
        if (!isRight)
            free.Reverse();
        foreach (var place in free)
        {
            player.Press(Scenes.FindAll<AnswerByBlockElementDataContainer>()
                .First(element => !element.IsResult && element.Block.Value!.Position == place).Get<Button>()!);
            Frames(3);
        }
    }

    private abstract class Player
    {
        public abstract void Press(Button button);

        public virtual void Choose(QuestionMultipleAnswerButton choice) => Press(choice.Button);

        public virtual void Write(string text)
        {
            var keys = Scenes.Find<VirtualKeyboard>()!.GetKeys();
            foreach (var kana in text)
                Press(keys.OfType<KeyboardCharKey>().First(key => key.Value == kana).Button);
            Press(keys.OfType<KeyboardValidateKey>().First().Button);
        }

        public virtual void GoOn() =>
            Press(((BasicButton?)Scenes.FindAll<NextQuestionButton>().FirstOrDefault() ?? Scenes.Find<PutSentenceInCorrectOrderContinueButton>())!.Button);
    }

    private sealed class MousePlayer : Player
    {
        public override void Press(Button button)
        {
            var place = button.Rect.ToWorld(button.Rect.Area.Center);
            Click(place.X, place.Y);
        }
    }

    /// <summary>Goes from widget to widget.</summary>
    private abstract class SteppingPlayer : Player
    {
        public override void Press(Button button)
        {
            for (var steps = 0; Focus.Highlighted != button; steps++)
            {
                Assert.True(steps < 60, $"There is no way to \"{button.Object.Path()}\" from \"{Focus.Highlighted?.Object.Path()}\".");
                Step(Direction(button, steps));
            }

            Confirm();
        }

        protected abstract void Step(Vector2 direction);

        protected abstract void Confirm();

        private static Vector2 Direction(Button button, int steps)
        {
            if (Focus.Highlighted is not { } from)
                return new Vector2(0, -1);

            var way = button.Rect.ToWorld(button.Rect.Area.Center) - from.Rect.ToWorld(from.Rect.Area.Center);
            return Math.Abs(way.X) > Math.Abs(way.Y) != (steps % 5 == 4) ? new Vector2(Math.Sign(way.X), 0) : new Vector2(0, Math.Sign(way.Y));
        }
    }

    private sealed class GamepadPlayer : SteppingPlayer
    {
        private readonly Gamepad _gamepad = PlugInGamepad();

        protected override void Step(Vector2 direction)
        {
            Push(_gamepad.Cross, direction.X, direction.Y);
            Push(_gamepad.Cross, 0, 0);
        }

        protected override void Confirm() => Tap(_gamepad.South);
    }

    private sealed class KeyboardPlayer : SteppingPlayer
    {
        public override void Choose(QuestionMultipleAnswerButton choice) =>
            Tap(Key.Digit1 + choice.Object.Parent!.GetAllBelow<QuestionMultipleAnswerButton>().IndexOf(choice));

        public override void Write(string text)
        {
            Type(text);
            Tap(Key.Enter);
        }

        public override void GoOn() => Tap(Key.Enter);

        protected override void Step(Vector2 direction) =>
            Tap(direction.X > 0 ? Key.Right : direction.X < 0 ? Key.Left : direction.Y > 0 ? Key.Up : Key.Down);

        protected override void Confirm() => Tap(Key.Enter);
    }
}
