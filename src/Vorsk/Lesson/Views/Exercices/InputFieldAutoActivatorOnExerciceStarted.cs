/// <summary>Focuses the input field when an exercise starts, if that option is on.</summary>
public sealed class InputFieldAutoActivatorOnExerciceStarted : Component
{
    protected override void OnEnabled()
    {
        var field = this.Get<TextField>()!;
        if (GameOptions.Instance.AutoSelectInputFieldForTests.Value)
            this.GetAbove<LessonDataContainer>()!.CurrentExercice.Subscribe(_ => field.Activate()).AddToEnabled(this);
    }
}
