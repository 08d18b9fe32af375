using Audio;
using SceneTools;
using Tools;
using UIFlow;

/// <summary>Starts lessons, and ends one when its screen is closed, however that happens.</summary>
public sealed class LessonManager : Singleton<LessonManager>
{
    [Authored] private UIScreen _lessonScreen = null!;

    private readonly SerialDisposable _screenStateDisposable = new();
    private LessonDataContainer _data = null!;
    private LessonReactiveDataContainer _lessonReactiveData = null!;

    public void StartLesson(LessonData lesson)
    {
        if (lesson is SceneRelatedLessonData { Scene: var scene })
        {
            _screenStateDisposable.Disposable = AdditionalSceneLoader.Instance
                .LoadAdditionalScene(scene.Path, transitionIn: false, transitionOut: false)
                .Take(1)
                .Subscribe(static _ => GameMusicPlayer.Instance?.RestoreDefaultVolume());
            return;
        }

        _data.InitLesson(lesson, _lessonScreen);
        _lessonReactiveData.SetValue(lesson);
        _screenStateDisposable.Disposable = _lessonScreen.IsInStack
            .Where(static isOpen => !isOpen)
            .Take(1)
            .Subscribe(_ => _data.FinishLesson());
    }

    protected override void OnRegistered()
    {
        _data = this.Get<LessonDataContainer>()!;
        _lessonReactiveData = this.Get<LessonReactiveDataContainer>()!;
        _screenStateDisposable.AddTo(this);
    }
}
