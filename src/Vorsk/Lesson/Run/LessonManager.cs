/*
 * Sends a lesson down one of two paths. A lesson with a scene of its own only has that scene
 * loaded on top, and the data containers stay untouched; any other lesson fills both containers on
 * this object, the first together with the lesson screen. OnRegistered fetches those containers,
 * so it must run before StartLesson.
 */
using Audio;
using SceneTools;
using Tools;
using UIFlow;

/// <summary>Starts lessons.</summary>
public sealed class LessonManager : Singleton<LessonManager>
{
    [Authored] private UIScreen _lessonScreen = null!;

    /// <summary>
    /// Assigning a new load disposes the previous subscription, so only the latest one can still
    /// restore the volume.
    /// </summary>
    private readonly SerialDisposable _sceneLoad = new();
    private LessonDataContainer _data = null!;
    private LessonReactiveDataContainer _lessonReactiveData = null!;

    public void StartLesson(LessonData lesson)
    {
        if (lesson is SceneRelatedLessonData { Scene: var scene })
        {
            _sceneLoad.Disposable = AdditionalSceneLoader.Instance
                .LoadAdditionalScene(scene.Path, transitionIn: false, transitionOut: false)
                .Take(1)
                .Subscribe(static _ => GameMusicPlayer.Instance?.RestoreDefaultVolume());
            return;
        }

        _data.InitLesson(lesson, _lessonScreen);
        _lessonReactiveData.SetValue(lesson);
    }

    protected override void OnRegistered()
    {
        _data = this.Get<LessonDataContainer>()!;
        _lessonReactiveData = this.Get<LessonReactiveDataContainer>()!;
        _sceneLoad.AddTo(this);
    }
}
