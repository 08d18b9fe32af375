/*
 * Follows the visible count of one badge, hides the content at 0 and otherwise writes the count
 * into the label.
 */
using System.Globalization;
using UITools;

namespace Badges;

/// <summary>Shows a badge, with its count in a child label.</summary>
public sealed class BadgeView : WidgetWithContent
{
    [Authored] private BadgeData _badgeDataHolder = null!;
    [Authored] private bool _showText = true;

    private Label? _text;

    protected override void OnCreated() => _text = this.GetBelow<Label>(includeInactive: true);

    protected override void OnStarted() => _badgeDataHolder.VisibleCount.Subscribe(ShowCount).AddTo(this);

    private void ShowCount(int count)
    {
        Show(count != 0);
        if (count == 0 || _text == null)
            return;

        var max = _badgeDataHolder.MaxValue;
        // With a maximum of 99, a count of 99 reads "99" and 100 reads "99+". Without text, the
        // content still shows but the label is empty.
        _text.Text = !_showText ? "" : count <= max ? count.ToString(CultureInfo.InvariantCulture) : $"{max}+";
    }
}
