/*
 * Runs one payment inside a dialogue. Init stores the answer and the sum it names, AddAmount
 * changes the running amount, and ValidateAnswer compares the two and reports the result to the
 * DialogueDataContainer above. Init must come first, because it sets the container and answer that
 * ValidateAnswer uses.
 */
using System.Globalization;
using Dialogue;
using Tools;

/// <summary>Holds the amount to pay and the amount that the player has picked.</summary>
public sealed class MoneyToPayInDialogueDataContainer : Component
{
    [Authored] private Currency _currency = null!;

    private readonly ReactiveValue<int> _currentAmount = new();
    private readonly Subject<Unit> _onInitDone = new();
    private int _totalAmountToPay;
    private DialogueDataContainer _dialogueData = null!;
    private DialogueAnswer _currentAnswer = null!;

    public Currency Currency => _currency;

    public ReadOnlyReactiveValue<int> CurrentAmount => _currentAmount;

    public Observable<Unit> OnInitDone => _onInitDone;

    /// <summary>Starts a payment of the sum that the answer names.</summary>
    public void Init(DialogueAnswer answer)
    {
        _currentAnswer = answer;
        _dialogueData = this.GetAbove<DialogueDataContainer>()!;
        // NumberStyles.None accepts digits only: "1500" parses, while "1,500" or "-5" throws
        // before the amount is reset and OnInitDone fires.
        _totalAmountToPay = int.Parse(answer.GetGameText(), NumberStyles.None, CultureInfo.InvariantCulture);
        _currentAmount.Value = 0;
        _onInitDone.OnNext(Unit.Default);
    }

    public void AddAmount(int amount) => _currentAmount.Value += amount;

    public void ValidateAnswer() => _dialogueData.AnswerDialogue(
        _currentAnswer,
        _currentAmount.Value == _totalAmountToPay ? DialogueAnswerStatus.Correct : DialogueAnswerStatus.Wrong,
        goToNextDialogue: true);
}
