using Tools;

namespace UITools;

/// <summary>Shuffles the order of its siblings; optionally its own object moves too.</summary>
public sealed class RandomSwapButton : BasicButton
{
    [Authored] private bool _exceptSelf = true;
    [Authored] private bool _disable;

    public override void ClickAction()
    {
        if (_disable)
            return;

        var randomizer = this.GetAbove<ChildrenOrderRandomizer>()!;
        if (_exceptSelf)
            randomizer.RandomizeExcept(Object);
        else
            randomizer.Randomize();
    }
}
