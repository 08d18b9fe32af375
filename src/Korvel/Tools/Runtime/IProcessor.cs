namespace Tools;

/// <summary>A piece of work that a view starts, such as signing in.</summary>
public interface IProcessor
{
    ReadOnlyReactiveValue<bool> IsProcessAvailable { get; }

    /// <summary>Publishes each time the work was done.</summary>
    Observable<Unit> SuccessEvent { get; }

    void Process();
}
