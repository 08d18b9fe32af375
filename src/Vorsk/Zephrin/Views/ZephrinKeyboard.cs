using InputSystemTools;
using Minigames;

namespace Zephrin.Views;

/// <summary>Forwards physical key presses to its child keys, in order within a frame. Active only while the game is being played.</summary>
public sealed class ZephrinKeyboard : MinigameComponent
{
    private Dictionary<char, Button> _keys = [];

    protected override void OnCreated() => _keys = this.GetAllBelow<KeyboardCharKey>().ToDictionary(static key => key.Value, static key => key.Get<Button>()!);

    protected override void OnEnabled() => Focus.LettersAreTyped = true;

    protected override void OnDisabled() => Focus.LettersAreTyped = false;

    protected override void OnUpdate()
    {
        if (!IsPlaying || InputUtils.IsInputFieldActive())
            return;

        foreach (var stroke in Input.Typed)
            if (stroke.IsText && _keys.TryGetValue(char.ToLowerInvariant(stroke.Character), out var key))
                key.OnSubmit();
    }
}
