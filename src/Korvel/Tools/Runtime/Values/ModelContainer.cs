namespace Tools;

/// <summary>
/// Holds what the views at and below its object show. Models are mostly records, so setting one with the same content
/// changes nothing.
/// </summary>
public sealed class ModelContainer : Component
{
    private readonly ReactiveValue<object?> _modelProperty = new();

    public ReadOnlyReactiveValue<object?> ModelProperty => _modelProperty;

    /// <summary>Forced, the views also hear of a model that is the same as before.</summary>
    public void SetValue(object? value, bool forceNotify = false) => _modelProperty.SetValue(value, forceNotify);

    /// <summary>The model, or none when it is of another kind.</summary>
    public T? GetValue<T>() => _modelProperty.Value is T model ? model : default;
}

/// <summary>Finds the model that a view shows: that of the nearest container, from its own object upwards.</summary>
public static class ModelContainerExtensions
{
    public static ReadOnlyReactiveValue<object?> ListenClosestModel(this Component component) => Closest(component).ModelProperty;

    /// <summary>The model while it is of this kind, otherwise none. It changes only when that result changes.</summary>
    public static ReadOnlyReactiveValue<T?> ListenClosestModel<T>(this Component component) =>
        Closest(component).ModelProperty.Derive(static model => model is T wanted ? wanted : default);

    public static T? GetModel<T>(this Component component) => Closest(component).GetValue<T>();

    private static ModelContainer Closest(Component component) =>
        component.GetAbove<ModelContainer>() ?? throw new InvalidOperationException(
            $"{component.GetType().Name} on \"{component.Object.Path()}\" needs a ModelContainer on its object or above it.");
}
