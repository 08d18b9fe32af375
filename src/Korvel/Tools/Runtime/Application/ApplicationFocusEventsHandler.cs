namespace Tools;

/// <summary>Announces when the game loses and regains the focus. In every stream, true means that it went to the background.</summary>
public sealed class ApplicationFocusEventsHandler : MonoSingleton<ApplicationFocusEventsHandler>
{
    private readonly Subject<bool> _onApplicationLooseFocus = new(), _onApplicationPause = new();

    public static Observable<bool> OnApplicationLooseFocusOrPauseObservable => Instance.Exists()
        ? Instance._onApplicationLooseFocus.Merge(Instance._onApplicationPause)
        : Observable.Empty<bool>();

    public Observable<bool> OnApplicationLooseFocusObservable => _onApplicationLooseFocus;

    public Observable<bool> OnApplicationPauseObservable => _onApplicationPause;

    protected override void OnCreated()
    {
        App.FocusChanged.Subscribe(hasFocus => _onApplicationLooseFocus.OnNext(!hasFocus)).AddTo(this);
        App.PauseChanged.Subscribe(_onApplicationPause.OnNext).AddTo(this);
    }
}
