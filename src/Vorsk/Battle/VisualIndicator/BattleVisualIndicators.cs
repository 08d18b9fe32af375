/*
 * A spawner copies the star prefab onto its object and keeps the single instance, which it
 * destroys when the battle of the BattleStarter beside it is won. The base class always allows the
 * star; the subclasses override CanDisplayIndicator to tie it to the saved victories or to the
 * current dialogue. They also call TryToShowIndicator or DestroyIndicator again when something
 * happens that may change that answer.
 */
using Dialogue;
using Quest;

// The star shown above characters who offer a battle.

public sealed class BattleVisualIndicator : Component
{
    [Authored] private BattleStarIconData _iconData = null!;

    private SpriteRenderer? _renderer;

    /// <summary>
    /// The renderer is looked up on the first call and kept, even if its object is inactive, while
    /// the sprite is asked for again on each call.
    /// </summary>
    public void Init() => (_renderer ??= this.GetBelow<SpriteRenderer>(includeInactive: true)!).Sprite = _iconData.GetStarSprite();
}

/// <summary>Shows the star until the battle on its object is won.</summary>
public class BattleVisualIndicatorSpawner : Component
{
    [Authored] private Template _indicatorPrefab = null!;

    private BattleVisualIndicator? _indicator;

    public void TryToShowIndicator()
    {
        // This guard makes repeated calls harmless: a second star is not created while the first
        // one exists.
        if (_indicator.Exists() || !CanDisplayIndicator())
            return;

        _indicator = _indicatorPrefab.Copy<BattleVisualIndicator>(Object);
        _indicator.Init();
    }

    protected virtual bool CanDisplayIndicator() => true;

    protected override void OnCreated() => this.Get<BattleStarter>()!.GetBattleData().WhenWon().Subscribe(_ => DestroyIndicator()).AddTo(this);

    protected override void OnStarted() => TryToShowIndicator();

    protected void DestroyIndicator()
    {
        _indicator?.Object.Destroy();
        // Forgetting the destroyed star lets a later TryToShowIndicator create a new one.
        _indicator = null;
    }
}

/// <summary>Shows the star as long as a battle was never won.</summary>
public sealed class BattleVisualIndicatorSpawnerDependingToBattleVictory : BattleVisualIndicatorSpawner
{
    [Authored] private BattleData _battleData = null!;
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    protected override bool CanDisplayIndicator() => !_battleSavedData.HasWonBattle(_battleData);

    protected override void OnCreated()
    {
        base.OnCreated();
        // The star may appear here already; the call in OnStarted then finds it and returns.
        TryToShowIndicator();
        _battleData.WhenWon().Subscribe(_ => TryToShowIndicator()).AddTo(this);
    }
}

/// <summary>Shows the star as soon as the character's current dialogue leads to the battle, until the battle is won.</summary>
public sealed class BattleVisualIndicatorSpawnerDependingToDialogueAndObjective : BattleVisualIndicatorSpawner
{
    [Authored] private QuestSaveDataHolder _questSaveData = null!;

    private TriggerAfterDialogue _dialogueNodeTrigger = null!;
    private IDialogueSelector _dialogueSelector = null!;

    /// <summary>
    /// Having no current dialogue gives null, which counts as false here.
    /// </summary>
    protected override bool CanDisplayIndicator() => _dialogueSelector.GetDialogue()?.ContainsNode(_dialogueNodeTrigger.DialogueTrigger) == true;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Both components must be found before OnStarted runs, because CanDisplayIndicator uses
        // them without a null check.
        _dialogueNodeTrigger = this.Get<TriggerAfterDialogue>()!;
        _dialogueSelector = this.Get<IDialogueSelector>()!;
        _questSaveData.OnObjectiveCompleted.Subscribe(_ => Refresh()).AddTo(this);
    }

    /// <summary>
    /// A completed objective can change the current dialogue in either direction, so the star is
    /// removed as well as added.
    /// </summary>
    private void Refresh()
    {
        if (CanDisplayIndicator())
            TryToShowIndicator();
        else
            DestroyIndicator();
    }
}
