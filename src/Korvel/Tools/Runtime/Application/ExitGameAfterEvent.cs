namespace Tools;

/// <summary>Quits as soon as <see cref="MainEvents.ExitGame"/> emits. A scene should have only one component that handles this event.</summary>
public sealed class ExitGameAfterEvent : Component
{
    protected override void OnStarted() =>
        MainEvents.Instance.ExitGame.Subscribe(_ => Utils.ExitGame(onlyNotify: false)).AddTo(this);
}
