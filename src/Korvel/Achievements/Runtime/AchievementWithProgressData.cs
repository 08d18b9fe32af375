namespace Achievements;

public interface IAchievementWithProgress
{
    int MaxValue { get; }

    int GetCurrentValue();

    bool CanBeUnlocked();
}

/// <summary>An achievement that unlocks when a count is reached. Each subclass supplies the count.</summary>
public abstract class AchievementWithProgressData : AchievementData, IAchievementWithProgress
{
    [Authored] private int _maxValue;

    public virtual int MaxValue => _maxValue;

    public virtual bool CanBeUnlocked() => GetCurrentValue() >= _maxValue;

    public abstract int GetCurrentValue();

    public abstract ReadOnlyReactiveValue<int> CurrentValueProperty { get; }
}
