using InputSystemTools;
using TextTools;

namespace InputTools;

/// <summary>Shows the rest of a typed text at once, then its next page.</summary>
public sealed class TextTypingFinisherActionController : ActionMapper
{
    [Authored] private TextTyper _typer = null!;
    [Authored] private InputAction _actionRef = null!;

    public override InputAction ActionRef => _actionRef;

    protected override bool OnPerformed()
    {
        if (_typer.IsFullyTyped)
            return false;

        _typer.FinishTypeOrGoToNextPage();
        return true;
    }
}
