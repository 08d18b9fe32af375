namespace Tools;

public static class ContainerExtensions
{
    /// <summary>The value of the nearest container of this type, on the component's object or above it.</summary>
    public static ReadOnlyReactiveValue<T?> ListenAbove<T>(this Component component) =>
        (component.GetAbove<ReactivePropertyDataContainer<T?>>() ?? throw new InvalidOperationException(
            $"{component.GetType().Name} on \"{component.Object.Path()}\" needs a container of {typeof(T).Name} on its object or above it.")).Property;
}
