using UIFlow;

namespace SaveSystem;

/// <summary>What the player does in the slot from a start to an end: a test, a lesson, a battle, a round of a minigame.</summary>
public interface IActivity
{
    /// <summary>Ends it, and records what was answered and reached. Does nothing when nothing runs.</summary>
    void End();
}

/// <summary>Ends the activity on its object when the player leaves it, however that happens: its screen closes, or the slot is left.</summary>
public sealed class ActivityEnder : Component
{
    /// <summary>Null for a minigame, which fills a scene.</summary>
    [Authored] private UIScreen? _screen;

    protected override void OnCreated()
    {
        var activity = this.Get<IActivity>()!;
        SaveManager.OnSlotLeft.Subscribe(_ => activity.End()).AddTo(this);
        _screen?.IsInStack.Skip(1).Where(static isOpen => !isOpen).Subscribe(_ => activity.End()).AddTo(this);
    }
}
