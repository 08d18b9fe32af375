/// <summary>Unlocks the forms of a conjugation lesson when it is passed.</summary>
public sealed class ConjugationLessonFormUnlocker : Component
{
    [Authored] private ConjugationSaveDataHolder _savedData = null!;

    protected override void OnStarted() => LessonsEvents.Instance.OnLessonFinished.Subscribe(end =>
    {
        if (end is (true, ConjugationLessonData lesson))
            foreach (var form in lesson.Forms)
                _savedData.Unlock(form, save: true);
    }).AddTo(this);
}
