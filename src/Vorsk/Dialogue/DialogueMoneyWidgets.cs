using System.Globalization;
using TextTools;
using Tools;
using UITools;

// The widgets of a payment answer, in which the player picks coins and notes until the sum is right.

/// <summary>One kind of coin or note, and how many of it the player has picked.</summary>
public sealed class DialogueMoneyElementDataContainer : Component
{
    [Authored] private int _value;
    /// <summary>When above 0, adding past this count wraps round to 0.</summary>
    [Authored] private int _maxValue;

    private readonly ReactiveValue<int> _currentMultiplier = new();
    private MoneyToPayInDialogueDataContainer _data = null!;

    public int Value => _value;

    public Currency Currency => _data.Currency;

    public bool AllowLooping => _maxValue > 0;

    public ReadOnlyReactiveValue<int> Multiplier => _currentMultiplier;

    public void Add() => Pick(AllowLooping && _currentMultiplier.Value == _maxValue ? 0 : _currentMultiplier.Value + 1);

    public void Remove()
    {
        if (_currentMultiplier.Value > 0)
            Pick(_currentMultiplier.Value - 1);
        else if (AllowLooping)
            Pick(_maxValue);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<MoneyToPayInDialogueDataContainer>()!;
        _data.OnInitDone.Subscribe(_ => _currentMultiplier.Value = 0).AddTo(this);
    }

    protected override void OnStarted() => _currentMultiplier.Value = 0;

    private void Pick(int count)
    {
        _data.AddAmount((count - _currentMultiplier.Value) * _value);
        _currentMultiplier.Value = count;
    }
}

public sealed class AddMoneyToDialogueButton : BasicButton
{
    [Authored] private bool _remove;

    private DialogueMoneyElementDataContainer _data = null!;

    public override void ClickAction()
    {
        if (_remove)
            _data.Remove();
        else
            _data.Add();
    }

    protected override void OnCreated() => _data = this.GetAbove<DialogueMoneyElementDataContainer>()!;
}

/// <summary>Confirms the payment; needs at least one coin or note picked.</summary>
public sealed class ConfirmMoneyToPayInDialogueButton : BasicButton
{
    private MoneyToPayInDialogueDataContainer _data = null!;

    public override void ClickAction() => _data.ValidateAnswer();

    protected override void OnCreated() => _data = this.GetAbove<MoneyToPayInDialogueDataContainer>()!;

    protected override void OnEnabled() => _data.CurrentAmount.Subscribe(amount => Enable(amount > 0)).AddToEnabled(this);
}

/// <summary>Disables its button while none of this coin or note is picked.</summary>
public sealed class RemoveMoneyButtonDisabler : Component
{
    protected override void OnEnabled()
    {
        var (button, element) = (this.Get<BasicButton>()!, this.GetAbove<DialogueMoneyElementDataContainer>()!);
        if (!element.AllowLooping)
            element.Multiplier.Subscribe(count => button.Enable(count > 0)).AddToEnabled(this);
    }
}

/// <summary>What a coin or note is worth.</summary>
public sealed class MoneyElementStaticValueTextView : BasicText
{
    protected override void OnStarted()
    {
        var element = this.GetAbove<DialogueMoneyElementDataContainer>()!;
        SetText(element.Currency.Write(element.Value));
    }
}

/// <summary>How many of a coin or note are picked.</summary>
public sealed class MoneyMultiplierTextView : BasicText
{
    protected override void OnEnabled() => this.GetAbove<DialogueMoneyElementDataContainer>()!.Multiplier
        .Subscribe(count => SetText(count.ToString(CultureInfo.InvariantCulture)))
        .AddToEnabled(this);
}

/// <summary>How much is picked in all.</summary>
public sealed class MoneyToPayInDialogueTextView : BasicText
{
    protected override void OnEnabled()
    {
        var data = this.GetAbove<MoneyToPayInDialogueDataContainer>()!;
        data.CurrentAmount.Subscribe(amount => SetText(data.Currency.Write(amount))).AddToEnabled(this);
    }
}
