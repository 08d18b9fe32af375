/*
 * Swaps the sprite's colour on contact events and keeps the set of colliders in contact, which
 * decides when the first colour returns.
 */
namespace Tools2D;

/// <summary>Colours its sprite while anything is inside its area.</summary>
public sealed class ColorSwitcherOnTriggerEnterAndExit : Component
{
    [Authored] private Color _triggerStayColor;

    private readonly HashSet<Collider> _colliders = [];
    private SpriteRenderer _spriteRenderer = null!;
    private Color _defaultColor;

    protected override void OnCreated()
    {
        _spriteRenderer = this.Get<SpriteRenderer>()!;
        // Read once at creation, so leaving restores this colour even if other code has changed it
        // since.
        _defaultColor = _spriteRenderer.Color;
    }

    protected override void OnContactEntered(Contact contact)
    {
        _colliders.Add(contact.Other);
        _spriteRenderer.Color = _triggerStayColor;
    }

    protected override void OnContactExited(Contact contact)
    {
        _colliders.Remove(contact.Other);
        // With two colliders inside, the first to leave changes nothing; the second empties the
        // set.
        if (_colliders.Count == 0)
            _spriteRenderer.Color = _defaultColor;
    }
}
