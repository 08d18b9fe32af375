namespace Tools;

/// <summary>
/// Holds the model shown by the views on its object and its children. Models are mostly records, so setting an equal one notifies
/// no subscribers.
/// </summary>
public sealed class ModelContainer : Component
{
    private readonly ReactiveValue<object?> _modelProperty = new();

    public ReadOnlyReactiveValue<object?> ModelProperty => _modelProperty;

    /// <summary>With <paramref name="forceNotify"/>, subscribers are notified even if the model is unchanged.</summary>
    public void SetValue(object? value, bool forceNotify = false) => _modelProperty.SetValue(value, forceNotify);

    /// <summary>The model, or the default value if it is of another type.</summary>
    public T? GetValue<T>() => _modelProperty.Value is T model ? model : default;
}

/// <summary>Finds a view's model in the nearest <see cref="ModelContainer"/> on its object or a parent.</summary>
public static class ModelContainerExtensions
{
    public static ReadOnlyReactiveValue<object?> ListenClosestModel(this Component component) => Closest(component).ModelProperty;

    /// <summary>The nearest model if it is of this type, otherwise the default value. Notifies only when that result changes.</summary>
    public static ReadOnlyReactiveValue<T?> ListenClosestModel<T>(this Component component) =>
        Closest(component).ModelProperty.Derive(static model => model is T wanted ? wanted : default);

    public static T? GetModel<T>(this Component component) => Closest(component).GetValue<T>();

    private static ModelContainer Closest(Component component) =>
        component.GetAbove<ModelContainer>() ?? throw new InvalidOperationException(
            $"{component.GetType().Name} on \"{component.Object.Path()}\" needs a ModelContainer on its object or above it.");
}
