namespace TextTools;

/// <summary>Knows the text that its label shows, with the tags that the label itself does not get.</summary>
public interface ITextApplier
{
    ReadOnlyReactiveValue<string> TextProperty { get; }
}
