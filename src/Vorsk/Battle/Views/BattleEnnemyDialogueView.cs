/*
 * Follows the battle's state: the introduction is typed after a short delay, the victory or defeat
 * line at the end dialogue, and the text is cleared in other states.
 */
using TextTools;

/// <summary>Shows the opponent's lines before and after the test, with a typewriter effect.</summary>
public sealed class BattleEnnemyDialogueView : Component
{
    [Authored] private float _introDelay = 0.5f;

    /// <summary>
    /// Holds the delayed introduction; setting a new value disposes the previous one.
    /// </summary>
    private readonly SerialDisposable _introduction = new();
    private TextTyper _typer = null!;
    private BattleDataContainer _data = null!;

    protected override void OnCreated()
    {
        _introduction.AddTo(this);
        _typer = this.Get<TextTyper>()!;
        _data = this.GetAbove<BattleDataContainer>()!;
    }

    protected override void OnStarted() => _data.BattleStateProp.Subscribe(Speak).AddTo(this);

    private void Speak(BattleState state)
    {
        // Cancels a pending introduction, which could otherwise overwrite the text of the state
        // that follows.
        _introduction.Disposable = null;
        if (state == BattleState.EndDialogue)
        {
            // HasWon must already be settled when the state becomes EndDialogue.
            _typer.Type(_data.HasWon ? _data.BattleData.VictoryText : _data.BattleData.DefeatText);
            return;
        }

        _typer.Type("", skipAnimation: true);
        if (state == BattleState.Introduction)
            _introduction.Disposable = After.Seconds(_introDelay).Subscribe(_ => _typer.Type(_data.BattleData.IntroductionText));
    }
}
