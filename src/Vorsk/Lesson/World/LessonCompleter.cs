/*
 * Marks one lesson as completed in the saved data and saves, whether triggered or called directly.
 */
using Tools;

/// <summary>Completes a lesson that is played in a scene.</summary>
public sealed class LessonCompleter : Component, ITriggerable
{
    [Authored] private LessonData _lessonData = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    public void Trigger(SceneObject? source = null) => CompleteLesson();

    public void CompleteLesson() => _lessonSavedData.CompleteLesson(_lessonData, save: true);

    /// <summary>
    /// CompleteLesson does not check this itself.
    /// </summary>
    public bool HasNoEffect() => _lessonSavedData.IsLessonFinished(_lessonData);
}
