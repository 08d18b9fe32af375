namespace Engine2D;

/// <summary>Ties subscriptions to the things that made them.</summary>
public static class Lifetimes
{
    /// <summary>Ends the subscription with the component; it goes on while the object is inactive.</summary>
    public static T AddTo<T>(this T subscription, Component component) where T : IDisposable
    {
        component.KeepUntilDestroyed(subscription);
        return subscription;
    }

    /// <summary>Ends the subscription when the component is disabled next.</summary>
    public static T AddToEnabled<T>(this T subscription, Component component) where T : IDisposable
    {
        component.KeepUntilDisabled(subscription);
        return subscription;
    }
}
