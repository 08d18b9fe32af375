namespace TextTools;

/// <summary>Provides the source text of its label, including the tags that are stripped before display.</summary>
public interface ITextApplier
{
    ReadOnlyReactiveValue<string> TextProperty { get; }
}
