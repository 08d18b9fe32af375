using InputSystemTools;
using Minigames;

namespace Zephrin;

/// <summary>
/// Empties the typed text after a wrong answer, and removes a right one when the next letter comes.
/// It stands before <see cref="ZephrinInputValidator"/>, which then only sees what is left.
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

        // Deleting a letter of the answer removes all of it, so that its rest names no other kana.
        _lastAnswerSuccess = "";
        _inputData.SetValue(text.StartsWith(answer, StringComparison.Ordinal) ? text[answer.Length..] : "", appendCarret: true, fromInputField: false);
    }
}
