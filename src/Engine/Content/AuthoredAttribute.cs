namespace Engine2D;

/// <summary>Marks a private field whose value comes from a content file, under the same name.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
