using Japanese;
using Japanese.VirtualKeyboards;

// Prepare the text field on their object for each exercise.

/// <summary>Lets the player type at once, where the options want that.</summary>
public sealed class InputFieldAutoActivatorOnExerciceStarted : Component
{
    protected override void OnEnabled()
    {
        var field = this.Get<TextField>()!;
        if (GameOptions.Instance.AutoSelectInputFieldForTests.Value)
            this.GetAbove<LessonDataContainer>()!.CurrentExercice.Subscribe(_ => field.Activate()).AddToEnabled(this);
    }
}
