using InputSystemTools;
using Minigames;

namespace Zephrin.Views;

/// <summary>Forwards physical key presses to its child keys, in order within a frame. Active only while the game is being played.</summary>
public sealed class ZephrinKeyboard : MinigameComponent
{
    private Dictionary<char, Button> _keys = [];

    protected override void OnCreated() => _keys = this.GetAllBelow<KeyboardCharKey>().ToDictionary(static key => key.Value, static key => key.Get<Button>()!);

    protected override void OnEnabled() => Focus.TypingTargets.Add(this);

    protected override void OnDisabled() => Focus.TypingTargets.Remove(this);

    protected override void OnUpdate()
    {
        if (!IsPlaying || !Focus.Reaches(this))
            return;

        foreach (var stroke in Input.Typed)
            if (stroke.IsText && _keys.TryGetValue(char.ToLowerInvariant(stroke.Character), out var key))
                key.OnSubmit();
    }
}
