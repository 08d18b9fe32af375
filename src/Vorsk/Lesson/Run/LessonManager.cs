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

/// <summary>Starts a lesson that the player has not completed yet.</summary>
public sealed class LessonStarter : Component, ITriggerable
{
    [Authored] private LessonData _minigameData = null!;
    [Authored] private LessonsSavedDataHolder _lessonSavedData = null!;

    public LessonData GetLessonData() => _minigameData;

    public bool IsLessonFinished() => _lessonSavedData.IsLessonFinished(_minigameData);

    public bool IsLessonStarted() => _lessonSavedData.IsLessonStarted(_minigameData);

    /// <summary>Also when it is completed.</summary>
    public void StartLesson() => LessonManager.Instance.StartLesson(_minigameData);

    public void Trigger(SceneObject? source = null)
    {
        if (!IsLessonFinished())
            StartLesson();
    }

    public bool HasNoEffect() => IsLessonFinished();
}
