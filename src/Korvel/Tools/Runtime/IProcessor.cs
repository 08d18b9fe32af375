namespace Tools;

/// <summary>An operation that a view starts, such as signing in.</summary>
public interface IProcessor
{
    ReadOnlyReactiveValue<bool> IsProcessAvailable { get; }

    /// <summary>Emits each time the operation succeeds.</summary>
    Observable<Unit> SuccessEvent { get; }

    void Process();
}
