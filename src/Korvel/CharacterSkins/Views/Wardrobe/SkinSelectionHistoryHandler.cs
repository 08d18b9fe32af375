/*
 * Stores copies of the skin so that edits can be undone while this component is enabled. Enabling
 * takes the first snapshot. Later changes only set a flag until 0.2 seconds pass without another,
 * and then one snapshot covers them all. Disabling empties the history.
 */
namespace CharacterSkins;

/// <summary>Keeps an undo history of the skin while the wardrobe is open. Changes in quick succession count as one.</summary>
public sealed class SkinSelectionHistoryHandler : Component
{
    private const int LimitHistorySize = 30;
    private const float ThrottleSeconds = 0.2f;

    [Authored] private SkinSavedDataHolder _skinSavedData = null!;

    private readonly LinkedList<(CharacterSkin Skin, CharacterSkin? BeforeRandom)> _history = [];
    private readonly ReactiveValue<int> _historyCountProperty = new();
    private bool _isSnapshotPending;

    /// <summary>Includes the current skin.</summary>
    public ReadOnlyReactiveValue<int> HistoryCountProperty => _historyCountProperty;

    public void TakeSnapshot()
    {
        _isSnapshotPending = false;
        // Cloned because edits such as a colour change alter the live skin in place and would
        // rewrite the history.
        _history.AddLast((_skinSavedData.Skin.Clone(), _skinSavedData.SkinBeforeRandom));
        // The 30 entries include the current skin, so at most 29 steps can be undone.
        if (_history.Count > LimitHistorySize)
            _history.RemoveFirst();
        RefreshHistoryCount();
    }

    public void ClearHistory()
    {
        _history.Clear();
        RefreshHistoryCount();
    }

    public void RefreshHistoryCount() => _historyCountProperty.Value = _history.Count;

    public void RollbackToPreviousState(bool save)
    {
        // Records edits still within the quiet period, so that undo removes them and not the step
        // before.
        TakePendingSnapshot();
        if (_history.Count < 2)
            return;

        _history.RemoveLast();
        _skinSavedData.SetSkin(_history.Last!.Value.Skin, save);
        _skinSavedData.SkinBeforeRandom = _history.Last.Value.BeforeRandom;
        // The restored skin is already the newest snapshot.
        _isSnapshotPending = false;
        RefreshHistoryCount();
    }

    protected override void OnEnabled()
    {
        TakeSnapshot();
        _skinSavedData.OnSkinChanged()
            .Do(_ => _isSnapshotPending = true)
            .Quiet(ThrottleSeconds)
            .Subscribe(_ => TakePendingSnapshot())
            .AddToEnabled(this);
    }

    protected override void OnDisabled() => ClearHistory();

    /// <summary>
    /// The flag keeps the delayed signal from recording again what an undo has already recorded or
    /// restored.
    /// </summary>
    private void TakePendingSnapshot()
    {
        if (_isSnapshotPending)
            TakeSnapshot();
    }
}
