namespace Engine2D;

/// <summary>A child while its layout measures and places it.</summary>
internal struct LayoutSlot
{
    private RectTransform _rect;
    private LayoutItem? _item;
    private IMeasured? _content;

    public float Width;
    public float Height;

    public readonly float FlexibleWidth => _item?.FlexibleWidth ?? 0;

    public readonly float FlexibleHeight => _item?.FlexibleHeight ?? 0;

    /// <summary>The preferred width; 0 for a child that only takes a share of the spare space.</summary>
    public readonly float PreferredWidth =>
        _item is { PreferredWidth: >= 0 } ? _item.PreferredWidth
        : _content is { PreferredWidth: >= 0 and var width } ? Math.Max(width, _item?.LeastWidth ?? 0)
        : FlexibleWidth > 0 ? 0
        : _rect.Size.X;

    /// <summary>True for texts, and for layouts that are as wide as their content.</summary>
    public readonly bool CanBreakLines => _item is not { PreferredWidth: >= 0 } && _content is { PreferredWidth: >= 0 };

    public static LayoutSlot? Of(SceneObject child)
    {
        if (child.Transform is not RectTransform rect)
            return null;

        var slot = new LayoutSlot { _rect = rect };
        var components = child.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is LayoutItem item)
                slot._item = item;
            else if (components[i] is IMeasured content && components[i].Enabled)
                slot._content ??= content;
        }

        return slot._item is { IsIgnored: true } ? null : slot;
    }

    /// <summary>The width within limited space: text wraps, everything else keeps its size.</summary>
    public readonly float WidthWithin(float room) =>
        _item is { PreferredWidth: >= 0 } || _content == null ? PreferredWidth : Math.Min(PreferredWidth, room);

    public readonly float PreferredHeight(float width)
    {
        if (_item is { PreferredHeight: >= 0 })
            return _item.PreferredHeight;

        var height = _content?.GetPreferredHeight(width) ?? -1;
        return height >= 0 ? height : FlexibleHeight > 0 ? 0 : _rect.Size.Y;
    }

    /// <summary>Puts the child's upper left corner on a point of its parent, on whole units.</summary>
    public readonly void Place(float left, float top)
    {
        if (_rect.AnchorMin != _rect.AnchorMax)
            _rect.AnchorMax = _rect.AnchorMin;

        var size = new Vector2(Width, Height);
        _rect.Size = size;
        var corner = new Vector2(MathF.Floor(left + 0.5f), MathF.Floor(top + 0.5f));
        _rect.LocalPosition = corner + (_rect.Pivot - Vector2.UnitY) * size * _rect.LocalScale;
    }
}
