namespace Engine2D;

/// <summary>Ties subscriptions to the lifetime of components.</summary>
public static class Lifetimes
{
    /// <summary>Disposes the subscription when the component is destroyed; it continues while the object is inactive.</summary>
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
