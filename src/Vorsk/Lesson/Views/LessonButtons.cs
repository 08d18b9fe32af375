using JapaneseCalligraphy;
using UITools;

/// <summary>A button that acts on the running lesson.</summary>
public abstract class LessonButton : BasicButton
{
    protected LessonDataContainer Data { get; private set; } = null!;

    protected override void OnCreated() => Data = this.GetAbove<LessonDataContainer>()!;
}

public sealed class LessonBackButton : LessonButton
{
    public override void ClickAction() => Data.BackAction();
}

public sealed class LessonContinueButton : LessonButton
{
    public override void ClickAction() => Data.ContinueLesson();
}

/// <summary>Skips to the next topic, finishing this one's exercises. On the opening explanation it skips only that page.</summary>
public sealed class LessonSkipTopicButton : LessonButton
{
    public override void ClickAction()
    {
        if (Data.CurrentLessonState.Value == LessonState.LessonExplanationPage && Data.HasLessonExplanationAndWords())
            Data.ContinueLesson();
        else if (Data.CurrentExercice.Value is { } exercice)
            Data.SkipAllConsecutiveExerciceFromSameTopic(exercice, exercice.Topic);
    }
}

/// <summary>For developers: solves the exercise, or leaves a lesson that has none.</summary>
public sealed class LessonExerciceCheatButton : LessonButton
{
    public override void ClickAction()
    {
        if (Data.CurrentExercice.Value is { } exercice)
            exercice.AutoFinish();
        else
            Data.FinishLesson();
    }
}

/// <summary>For developers: solves all exercises.</summary>
public sealed class LessonSuperCheatButton : LessonButton
{
    public override void ClickAction()
    {
        while (Data.ExerciceSequence?.PickFirstNotFinished() is { } exercice)
            exercice.AutoFinish();
    }
}

/// <summary>Shows how the new kana of the word are written.</summary>
public sealed class LessonOpenLessonKanaPopupButton : OpenCalligraphyButton
{
    /// <summary>The index of the kana shown first.</summary>
    [Authored] private int _startIndex;

    protected override CalligraphyCharactersWithIndex GetCharacters() =>
        CalligraphyCharactersWithIndex.FromKana(this.GetAbove<LessonNewKanaDataContainer>()!.NewKanaProperty.Value ?? [], _startIndex);
}
