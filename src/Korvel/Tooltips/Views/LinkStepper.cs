using InputSystemTools;
using TextTools;

namespace Tooltips;

/// <summary>
/// Gives keyboard and gamepad access to text links: each press of the action clicks the next link on the screen. The links inside
/// an open tooltip come before the text's next link.
/// </summary>
public sealed class LinkStepper : ActionMapper
{
    [Authored] private InputAction _action = null!;

    /// <summary>The player may give the same control to the click of the virtual mouse; then it only clicks while that is on.</summary>
    [Authored] private InputAction? _virtualMouseClick;

    private Link _last;
    private int _clickedInTooltip;

    public override InputAction ActionRef => _action;

    protected override bool OnPerformed()
    {
        if (_virtualMouseClick is { PressedThisFrame: true } && InputUtils.HasVirtualMouse())
            return false;

        var links = Scenes.FindAll<TMPLinkSelector>().Where(static selector => selector.IsRunning).SelectMany(LinksOf).ToLookup(static link => IsInTooltip(link.Selector));
        if (_last.Selector != null && links[true].Skip(_clickedInTooltip).ToList() is [var inner, ..])
        {
            _clickedInTooltip++;
            inner.Selector.ClickByKeys(inner.Index);
            return true;
        }

        var seen = links[false].Where(IsSeen).ToList();
        if (seen.Count == 0)
            return false;

        _last.Selector?.UnSelect();
        (_last, _clickedInTooltip) = (seen[(seen.IndexOf(_last) + 1) % seen.Count], 0);
        _last.Selector.ClickByKeys(_last.Index);
        return true;
    }

    private static IEnumerable<Link> LinksOf(TMPLinkSelector selector) =>
        Enumerable.Range(0, selector.Text.Links.Length).Select(index => new Link(selector, index));

    private static bool IsInTooltip(TMPLinkSelector selector) => selector.GetAbove<TooltipModelContainer>() != null;

    /// <summary>True if the link is not covered by anything other than a tooltip.</summary>
    private static bool IsSeen(Link link) =>
        link.Selector.FindPoint(link.Index) is { } point
        && Canvas.FindTopmost(point) is { } topmost
        && (topmost.GetAbove<TMPLinkSelector>() == link.Selector || topmost.GetAbove<TooltipModelContainer>() != null);

    private readonly record struct Link(TMPLinkSelector Selector, int Index);
}
