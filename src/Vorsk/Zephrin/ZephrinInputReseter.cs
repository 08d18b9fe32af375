using InputSystemTools;
using Minigames;

namespace Zephrin;

/// <summary>
/// Clears the typed text after a wrong answer, and removes a correct one when the next letter is typed. It must precede
/// <see cref="ZephrinInputValidator"/> on the object, so that the validator sees only the remainder.
/// </summary>
public sealed class ZephrinInputReseter : MinigameComponent
{
    private VirtualKeyboardInputData _inputData = null!;
    private string _lastAnswerSuccess = "";

    public void ResetInput() => _inputData.Reset();

    public void OnInputSucceded(string input) => _lastAnswerSuccess = input;

    protected override void OnCreated()
    {
        _inputData = this.Get<VirtualKeyboardInputData>()!;
        _inputData.ValueProperty.Subscribe(Trim).AddTo(this);
        ZephrinEvents.Instance.InputSuccededObservable.Subscribe(match => OnInputSucceded(match.Input)).AddTo(this);
        ZephrinEvents.Instance.InputFailedObservable.Subscribe(_ => ResetInput()).AddTo(this);
    }

    protected override void OnStateChanged(GameState state)
    {
        if (state == GameState.Init)
            ResetInput();
    }

    private void Trim(string text)
    {
        var answer = _lastAnswerSuccess;
        if (answer.Length == 0)
            return;

        // Deleting a letter of the answer removes all of it, so that the remainder can't match another kana.
        _lastAnswerSuccess = "";
        _inputData.SetValue(text.StartsWith(answer, StringComparison.Ordinal) ? text[answer.Length..] : "", appendCarret: true, fromInputField: false);
    }
}
